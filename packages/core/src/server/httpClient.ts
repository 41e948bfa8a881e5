import axios from 'axios';

// Long enough for a slow report, short enough that a lost reply is told to the user.
const LONGEST_WAIT_MS = 60_000;

/** The one client for every request to the company's server. */
export const httpClient = axios.create({ timeout: LONGEST_WAIT_MS });
