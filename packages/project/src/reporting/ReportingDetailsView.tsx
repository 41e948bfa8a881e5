import { RecordScrollView, ShownRecordsView, useRecordsOf, useTranslator } from '@yav/core';
import { Label } from '@yav/ui';
import { StyleSheet } from 'react-native';
import type { ProjectRecord } from '../projects/ProjectRecord';
import { IndicatorCategory } from './IndicatorCategory';
import { reportingReducer } from './reportingSlice';

/** The figures of a business project, as the server works them out. */
export function ReportingDetailsView({ project }: { project: ProjectRecord }) {
  const { t } = useTranslator();
  const source = useRecordsOf(reportingReducer.places.reportingIndicator, project);
  return (
    <RecordScrollView source={{ isReading: source.isLoading, refresh: source.refresh }}>
      <ShownRecordsView source={source}>
        {(categories) =>
          categories.length === 0 ? (
            <Label type="info" message={t('Base_NoData')} style={styles.label} />
          ) : (
            categories.map((category, index) => <IndicatorCategory key={index} {...category} />)
          )
        }
      </ShownRecordsView>
    </RecordScrollView>
  );
}

const styles = StyleSheet.create({ label: { width: '90%', alignSelf: 'center' } });
