import { useSelector as useStoreSelector } from 'react-redux';
import type { StoreState } from './StoreState';

export const useSelector: <Selected>(
  selector: (state: StoreState) => Selected,
  areEqual?: (left: Selected, right: Selected) => boolean,
) => Selected = useStoreSelector;
