import { FoldedCards } from '@yav/core';
import type { ComponentProps } from 'react';
import type { ProjectRecord } from '../projects/ProjectRecord';
import { DropdownInvoicing } from './DropdownInvoicing';
import { DropdownMembers } from './DropdownMembers';

export function ProjectDropdownCards({ project }: { project: ProjectRecord }) {
  const cards: ComponentProps<typeof FoldedCards>['cards'] = [
    [
      'Project_Members',
      <DropdownMembers
        key="members"
        team={project.team?.name}
        memberSet={project.membersUserSet}
      />,
    ],
  ];
  if (project.isBusinessProject) {
    cards.unshift([
      'Project_Invoicing',
      <DropdownInvoicing
        key="invoicing"
        currency={project.currency}
        priceList={project.priceList}
        tasksInvoicing={project.toInvoice}
        expensesInvoicing={project.isInvoicingExpenses}
        purchasesInvoicing={project.isInvoicingPurchases}
      />,
    ]);
  }
  return <FoldedCards cards={cards} />;
}
