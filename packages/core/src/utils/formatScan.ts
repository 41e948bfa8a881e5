const TYPES_WITH_CHECK_DIGIT = ['EAN_13', 'EAN_8', 'UPC_A'];

/** The server stores these codes without their check digit. */
export const formatScan = <Value extends string | null | undefined>(
  value: Value,
  type?: string | null,
  enabled = true,
): Value =>
  enabled && value && type && TYPES_WITH_CHECK_DIGIT.includes(type)
    ? (value.slice(0, -1) as Value)
    : value;
