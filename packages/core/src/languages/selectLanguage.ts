import { createSelector } from '@reduxjs/toolkit';
import type { StoreState } from '../store/StoreState';

type LanguageSelection = { localization?: string; language?: string };

export const selectLanguage = createSelector(
  (state: StoreState) => state.user,
  (user): LanguageSelection => {
    const localization = user?.user?.localization;
    return { localization: localization?.code, language: localization?.language?.code };
  },
);
