/** Where people call the city. */
export const numbers = {
  /** Answers day and night. */
  contactCentre: '+97140002470',
  cityHall: '+97140001000',
  fax: '+97140001001',
  privacy: '+97140002471',
  /** The team that checks rumours, in the messenger. */
  verification: '971510002480',
};
