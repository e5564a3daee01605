/** The 30-day pass "Sorbix Pro" of an account. Every answer of the server replaces it whole. */
export interface MonthCardStatus {
  active: boolean;
  /** "past_due", "incomplete", "unpaid" and "paused" ask for a payment. */
  status: string;
  source: 'subscription' | 'purchase' | 'legacy_payment' | 'admin' | 'daily_checkin' | '';
  billing_model: string;
  claims_used: number;
  claim_limit: number;
  claimable: boolean;
  claimed: boolean;
  limit_reached: boolean;
  /** The day of the running period, from 0. */
  window_index: number;
  current_period_end: string | null;
  cancel_at_period_end: boolean;
  available_month_cards: number;
  queued_month_cards: number;
}
