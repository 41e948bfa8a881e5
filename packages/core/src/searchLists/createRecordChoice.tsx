import type { RecordPlace } from '../store/places';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import type { ServerRecord } from '../values/records';
import { RecordChoice, type RecordChoiceProps } from './RecordChoice';
import { useReadList } from './useWholeList';

type ChoiceRow = {
  /** Unless the caller gives another. */
  title?: TextKey;
  /** A row for no value comes first. */
  hasEmptyValue?: boolean;
};

/** A field for one of the records that the place keeps as a whole: types, statuses. */
export const createRecordChoice =
  (place: RecordPlace<ServerRecord[]>, { title, hasEmptyValue }: ChoiceRow = {}) =>
  (props: RecordChoiceProps) => {
    const { t } = useTranslator();
    const { records, hasFailed, retry } = useReadList(place);
    return (
      <RecordChoice
        title={title && t(title)}
        emptyValue={hasEmptyValue}
        {...props}
        records={records}
        hasFailed={hasFailed}
        onOpen={retry}
      />
    );
  };
