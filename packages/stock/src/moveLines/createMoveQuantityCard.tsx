import type { TextKey } from '@yav/core';
import { MoveLineQuantityCard } from './MoveLineQuantityCard';
import type { StockMoveLineRecord } from './StockMoveLineRecord';
import type { StockMoveRecord } from './StockMoveRecord';

/** The properties of a component that name the move and the line after the kind of move. */
type Named<Item extends string> = { [Name in Item]: StockMoveRecord } & {
  /** Absent while the line is being created. */
  [Name in `${Item}Line`]?: StockMoveLineRecord | null;
};

type MoveQuantityCardProps = {
  /** For a line that is being created. */
  unitName?: string;
  realQty: number;
  setRealQty: (quantity: number) => void;
  readonly?: boolean;
};

/** The card in which the done quantity of a line is typed, for one kind of move. */
export const createMoveQuantityCard =
  <Item extends string>(itemName: Item, label: TextKey) =>
  ({ realQty, setRealQty, unitName, readonly, ...named }: Named<Item> & MoveQuantityCardProps) => {
    const { [itemName]: move, [`${itemName}Line`]: line } = named as unknown as Named<string>;
    return (
      <MoveLineQuantityCard
        label={label}
        move={move}
        line={line}
        unitName={unitName}
        quantity={realQty}
        setQuantity={setRealQty}
        readonly={readonly}
      />
    );
  };
