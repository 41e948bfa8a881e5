export type ActionCardAction = {
  iconName: string;
  iconColor?: string | null;
  helper?: string;
  onPress?: () => void;
  disabled?: boolean;
  hidden?: boolean;
  large?: boolean;
  /** Pressed again and again, also by gloved fingers. */
  isWide?: boolean;
  /** Changes or removes the record at once: no second tap that meant something else may press it. */
  isWrite?: boolean;
};

/** Null is the second place that a large action takes. */
export type ActionSlot = ActionCardAction | null;

export function getActionSlots(actionList?: ActionCardAction[] | null): ActionSlot[] {
  return (actionList ?? [])
    .filter((action) => !action.hidden)
    .flatMap((action) => (action.large ? [action, null] : [action]));
}

/** The actions fold behind one button when they need more room than a card has beside it. */
export function needsCollapse(slots: ActionSlot[], horizontal: boolean): boolean {
  return slots.length > 2 || (horizontal && slots[0]?.large === true) || slots[1]?.large === true;
}

/** Columns of one action, or of two small ones on top of each other. */
export function getActionColumns(slots: ActionSlot[]): ActionCardAction[][] {
  const columns: ActionCardAction[][] = [];
  let open: ActionCardAction[] | null = null;

  for (const action of slots) {
    if (action == null) {
      continue;
    }
    if (open != null && !action.large) {
      open.push(action);
      open = null;
    } else {
      const column = [action];
      columns.push(column);
      open = action.large ? null : column;
    }
  }

  return columns;
}

/** Two rows of slots, the first taking the odd one. */
export function getActionRows(slots: ActionSlot[]): ActionSlot[][] {
  const half = Math.ceil(slots.length / 2);

  return slots.length > 1 ? [slots.slice(0, half), slots.slice(half)] : [slots];
}
