/** The public web addresses that the app relies on, all in one place. */
export const outsideAddresses = {
  /** Answers 200 to anybody who can reach the internet. */
  connectivityProbe: 'https://www.example.com/',
  /** Shows directions under "maps/dir/". */
  mapService: 'https://www.google.com/',
  /** Answers searches under "search". */
  webSearch: 'https://www.google.com/',
  /** Knows people under "pub/dir/" and companies under "company/". */
  professionalNetwork: 'https://www.linkedin.com/',
};
