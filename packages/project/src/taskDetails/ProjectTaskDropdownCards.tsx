/*
 * Builds the folded cards of a task: its characteristics, and its descriptions if it has one. The
 * cards are title and element pairs, shown in the order in which they are put into the array.
 */
import { checkNullString, FoldedCards } from '@yav/core';
import type { ComponentProps } from 'react';
import type { TaskRecord } from '../tasks/TaskRecord';
import { DropdownTaskCharacteristics } from './DropdownTaskCharacteristics';
import { DropdownTaskDescription } from './DropdownTaskDescription';

export function ProjectTaskDropdownCards({ task }: { task: TaskRecord }) {
  const { description, internalDescription } = task;
  const cards: ComponentProps<typeof FoldedCards>['cards'] = [
    ['Project_Characteristics', <DropdownTaskCharacteristics key="characteristics" {...task} />],
  ];
  // One filled description is enough for the card. With both empty it would open on nothing, so it
  // isn't added.
  if (!checkNullString(description) || !checkNullString(internalDescription)) {
    cards.push([
      'Project_Descriptions',
      <DropdownTaskDescription
        key="descriptions"
        description={description}
        internalDescription={internalDescription}
      />,
    ]);
  }
  return <FoldedCards cards={cards} />;
}
