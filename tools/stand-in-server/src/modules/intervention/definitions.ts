import { many, one } from '../../suite/relations.ts';
import type { Model } from '../../suite/ServerModule.ts';
import { equipmentNumber } from './equipment.ts';
import { models } from './models.ts';
import { planned } from './statuses.ts';
import { answerFields } from './surveys.ts';

const partner = one(models.Partner);
const equipment = one(models.Equipment);
const file = one(models.MetaFile);
const user = one(models.User);

export const definitions: Record<string, Model> = {
  [models.Contract]: {
    relations: { partner, currentContractVersion: one(models.ContractVersion) },
  },
  [models.Intervention]: {
    relations: {
      deliveredPartner: partner,
      contact: partner,
      address: one(models.Address),
      interventionType: one(models.InterventionType),
      assignedTo: user,
      customerRequest: one(models.CustomerRequest),
      contract: one(models.Contract),
      equipmentSet: many(models.Equipment),
    },
    names: ['sequence'],
    selections: {
      statusSelect: [
        [20, 'Planned'],
        [30, 'Started'],
        [40, 'Suspended'],
        [50, 'Finished'],
      ],
    },
    defaults: { statusSelect: planned, totalDuration: 0 },
  },
  [models.Equipment]: {
    relations: {
      partner,
      parentEquipment: equipment,
      equipmentFamily: one(models.EquipmentFamily),
      contract: one(models.Contract),
    },
    onSave: ({ database }, item) => {
      // A copy comes with the number of its original.
      const isTaken = database
        .all(models.Equipment)
        .some((other) => other.id !== item.id && other.sequence === item.sequence);
      if (!item.sequence || isTaken) item.sequence = equipmentNumber(item.id);
      item.fullName = `${item.sequence} - ${item.name}`;
    },
  },
  [models.EquipmentLine]: {
    relations: {
      equipment,
      product: one(models.Product),
      trackingNumber: one(models.TrackingNumber),
    },
    decimals: { quantity: 2 },
  },
  [models.Picture]: { relations: { equipment, pictureFile: file } },
  [models.InterventionRange]: {
    relations: { intervention: one(models.Intervention), equipment, rangeVal: one(models.Range) },
  },
  [models.InterventionQuestion]: {
    relations: {
      interventionRange: one(models.InterventionRange),
      conditionalInterventionQuestion: one(models.InterventionQuestion),
      conditionalAnswerValueSet: many(models.AnswerValue),
      answerValueList: many(models.AnswerValue),
      listAnswer: one(models.AnswerValue),
      desiredUnit: one(models.Unit),
      pictureAnswer: file,
      signatureAnswer: file,
    },
    onSave: (_, question) => {
      const answer = question[answerFields[question.answerTypeSelect]];
      question.isAnswered = answer != null && answer !== '';
    },
  },
  [models.InterventionNote]: {
    relations: {
      type: one(models.InterventionNoteType),
      partner,
      metaFile: file,
      createdBy: user,
      updatedBy: user,
    },
  },
};
