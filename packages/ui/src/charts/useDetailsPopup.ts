import { useCallback, useState } from 'react';
import type { ChartPoint } from './ChartPoint';

/** The point that was pressed last, kept while the pop-up fades out. */
export function useDetailsPopup() {
  const [selectedItem, setSelectedItem] = useState<ChartPoint | null>(null);
  const [modalVisible, setModalVisible] = useState(false);

  const showDetails = useCallback((point: ChartPoint) => {
    setSelectedItem(point);
    setModalVisible(true);
  }, []);
  const closeModal = useCallback(() => setModalVisible(false), []);

  return { showDetails, popup: { selectedItem, modalVisible, closeModal } };
}
