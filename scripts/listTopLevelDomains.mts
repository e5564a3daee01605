/**
 * Writes the list of top-level domains that e-mail addresses are checked against. Run it by hand
 * after the `tlds` package was updated: `npx tsx scripts/listTopLevelDomains.mts`. The package names
 * the international ones in their own letters, while addresses carry the "xn--" form.
 */
import { writeFileSync } from 'node:fs';
import { domainToASCII } from 'node:url';
import tlds from 'tlds';

const names = tlds.map((name) => domainToASCII(name)).sort();
const lines = [''];
for (const name of names) {
  const line = `${lines.at(-1)} ${name}`.trimStart();
  if (line.length <= 100) lines[lines.length - 1] = line;
  else lines.push(name);
}

writeFileSync(
  'src/api/topLevelDomains.ts',
  `// Written by scripts/listTopLevelDomains.mts.

/** The top-level domains of the DNS root zone, in lower case. */
export const TOP_LEVEL_DOMAINS: ReadonlySet<string> = new Set(
  \`
${lines.join('\n')}
\`
    .trim()
    .split(/\\s+/),
);
`,
);
const international = names.filter((name) => name.startsWith('xn--'));
console.log(`${names.length} domains, ${international.length} of them international`);
