import { getTypes, type TextTranslator, type ToastRequest } from '@yav/core';

const fillingMethod = { Sample: 'sample', Characteristic: 'characteristic' } as const;

export type FillingMethod = (typeof fillingMethod)[keyof typeof fillingMethod];

const SAMPLE_ICON = 'eyedropper';
const CHARACTERISTIC_ICON = 'palette2';

/** What the lines are grouped by: the form goes through one group after the other. */
const METHODS = {
  sample: {
    attribute: 'controlEntrySample',
    icons: { categoryIcon: SAMPLE_ICON, subCategoryIcon: CHARACTERISTIC_ICON },
    getTotals: (characteristics: number, samples: number) => ({
      nbItemInCategory: characteristics,
      nbCategories: samples,
    }),
  },
  characteristic: {
    attribute: 'controlPlanLine',
    icons: { categoryIcon: CHARACTERISTIC_ICON, subCategoryIcon: SAMPLE_ICON },
    getTotals: (characteristics: number, samples: number) => ({
      nbItemInCategory: samples,
      nbCategories: characteristics,
    }),
  },
} as const;

const RESULT_TYPES = [
  ['Compliant', 'success'],
  ['NotCompliant', 'error'],
  ['NotControlled', 'neutral'],
] as const;

function findMethod(method: FillingMethod): (typeof METHODS)[FillingMethod] | undefined {
  if (method in METHODS) return METHODS[method];
  console.warn(`Filling method provided with value ${method} is not supported by control entry`);
  return undefined;
}

/** The two ways to go through the lines of a control entry, and the looks of their results. */
export const ControlEntry = {
  fillingMethod,

  getFillingMethods: ({ t }: Pick<TextTranslator, 't'>) =>
    (['Sample', 'Characteristic'] as const).map((key) => ({
      id: fillingMethod[key],
      title: t(`Quality_FillingMethod_${key}`),
    })),

  /** The field of a line that tells its group. */
  getMethodAssociatedAttribut: (method: FillingMethod) => findMethod(method)?.attribute,

  getMethodTotals: (method: FillingMethod, characteristics: number, samples: number) =>
    findMethod(method)?.getTotals(characteristics, samples) ?? {
      nbItemInCategory: 0,
      nbCategories: 0,
    },

  getMethodIcons: (method: FillingMethod) => findMethod(method)?.icons,

  /** The toast for a value of `ControlEntrySample.resultSelect`. */
  getSampleResultType(result: number): ToastRequest['type'] {
    const selection = getTypes().ControlEntrySample?.resultSelect;
    for (const [name, type] of RESULT_TYPES) {
      if (selection?.[name] === result) return type;
    }
    console.warn(`Sample result provided with value ${result} is not supported by control entry`);
    return 'error';
  },
};
