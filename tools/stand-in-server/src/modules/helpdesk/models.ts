/*
 * Adds the helpdesk's model names to those of the intervention module, so one import serves both.
 */
import { modelNames } from '../../suite/modelNames.ts';
import { models as earlierModels } from '../intervention/models.ts';

export const models = {
  ...earlierModels,
  ...modelNames('apps.helpdesk', 'Ticket', 'TicketStatus', 'TicketType'),
  ...modelNames('apps.base', 'Timer', 'TimerHistory'),
  ...modelNames('studio', 'AppHelpdesk'),
};
