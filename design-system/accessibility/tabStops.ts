/** Selects what the Tab key stops at in a browser's page. */
export const tabStops =
  ':is(a[href], button, input, select, textarea, [tabindex="0"]):not(:disabled, [tabindex="-1"])'
