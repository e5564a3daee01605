import { useEffect, useState } from 'react';

import { authPublicConfig } from '../api/accountCalls';

/** Whether the server takes phone numbers; it is asked whenever nobody is signed in. */
export function usePhoneSignInOffered(signedOut: boolean): boolean {
  const [offered, setOffered] = useState(true);
  useEffect(() => {
    if (!signedOut) return;
    authPublicConfig()
      .then((config) => setOffered(config.phone_auth_enabled !== false))
      .catch(() => undefined); // Without an answer it stays as it was.
  }, [signedOut]);
  return offered;
}
