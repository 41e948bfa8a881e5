import { Text } from '@yav/ui';
import { Fragment } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { type FullDateItems, getFullDateItems } from '../translations/dateTexts';
import { useTranslator } from '../translations/useTranslator';
import type { DateValue } from '../values/calendar';

type Piece = { text: string | number; isBold?: boolean };

const bold = (text: string | number): Piece => ({ text, isBold: true });
const plain = (text: string | number): Piece => ({ text });

/** What is told of a period, in pieces: never more of the dates than tells them apart. */
export function getPeriodPieces(start: FullDateItems, end: FullDateItems | null): Piece[] {
  const isOneDay =
    end == null ||
    (start.date === end.date && start.month === end.month && start.year === end.year);
  if (isOneDay) return [plain(`${start.date} `), bold(start.month), plain(` ${start.year}`)];

  if (start.year !== end.year) {
    return [bold(start.month), plain(` ${start.year} - `), bold(end.month), plain(` ${end.year}`)];
  }
  if (start.month !== end.month) {
    return [
      plain(`${start.date} `),
      bold(start.month),
      plain(` - ${end.date} `),
      bold(end.month),
      plain(` ${end.year}`),
    ];
  }
  return [bold(`${start.date} - ${end.date}`), plain(` ${end.month} ${end.year}`)];
}

type PeriodDisplayProps = {
  startDate?: DateValue | null;
  endDate?: DateValue | null;
  style?: StyleProp<TextStyle>;
};

export function PeriodDisplay({ startDate, endDate, style }: PeriodDisplayProps) {
  const I18n = useTranslator();
  const start = getFullDateItems(startDate, I18n);
  if (!start) return null;

  return (
    <Text style={style}>
      {getPeriodPieces(start, getFullDateItems(endDate, I18n)).map(({ text, isBold }, index) =>
        isBold ? (
          <Text key={index} style={{ fontWeight: '900' }}>
            {text}
          </Text>
        ) : (
          <Fragment key={index}>{text}</Fragment>
        ),
      )}
    </Text>
  );
}
