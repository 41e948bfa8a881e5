const labels: Record<string, string> = {
  'check-lg': 'Confirm',
  'dash-lg': 'Less',
  'pencil-fill': 'Edit',
  'plus-lg': 'Add',
  'qr-code-scan': 'Scan',
  'send-fill': 'Send',
  'three-dots-vertical': 'More actions',
  'trash-fill': 'Delete',
  'x-lg': 'Clear',
};

/** What a screen reader says for a button that shows an icon alone, unless its caller names it. */
export function getIconLabel(iconName: string): string {
  return labels[iconName] ?? iconName.replace(/-(fill|lg)$/, '').replaceAll('-', ' ');
}
