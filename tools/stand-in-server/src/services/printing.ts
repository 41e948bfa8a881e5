/*
 * Answers the two print actions with the address of a PDF, and writes that PDF when the address is
 * called. With one template the first action gives the address at once; with several it returns
 * their ids, and the second action prints with the one chosen. The file name travels in the
 * address and comes back as the title in the PDF and as the name of the reply.
 */
import { FileReply, type Route, type ServiceCall } from '../http/routes.ts';
import { models } from '../modules/base/models.ts';
import { writePdf } from '../pictures/writePdf.ts';

/**
 * Apps name the printed file after what stands behind the first "=", as it stands there: with blanks,
 * which no address may hold.
 */
function printPath(model: string, id: unknown, fileName: string): string {
  return `ws/files/print/${model}/${id}?name=${fileName}`;
}

/** The only template prints at once; among several the user chooses. */
function chooseTemplate({ database, body }: ServiceCall) {
  const { id, _model: model } = body.data.context;
  const templates = database
    .all(models.PrintingTemplate)
    .filter((template) => template.model === model);
  if (templates.length > 1) {
    return { view: { context: { _printingTemplateIdList: templates.map((found) => found.id) } } };
  }
  const [template] = templates;
  return template
    ? { view: { views: [{ name: printPath(model, id, `${template.name}.pdf`) }] } }
    : { error: { message: 'There is no printing template for this record.' } };
}

function print({ database, body }: ServiceCall) {
  // Record and model stand under other keys here than in the context of the first action.
  const { _modelId: id, _modelClass: model, printingTemplate } = body.data.context;
  const template = database.find(models.PrintingTemplate, printingTemplate?.id);
  if (!template) return { error: { message: 'Choose a template first.' } };
  return { view: { views: [{ name: printPath(model, id, `${template.name}.pdf`) }] } };
}

export const printingActions = {
  'action-method-print-template': chooseTemplate,
  'action-method-printing-template-config-wizard-print': print,
};

export const printingRoutes: Route[] = [
  {
    method: 'GET',
    path: '/ws/files/print/:model/:id',
    cookieOnly: true,
    handle: ({ database, params, query }) => {
      const record = database.get(params.model, params.id);
      const fileName = query.get('name') ?? 'Print.pdf';
      // For record 12 with neither fullName nor name, called with "Order.pdf", the lines are
      // "Order", "No. 12" and the company name.
      const lines = [
        fileName.replace('.pdf', ''),
        record.fullName ?? record.name ?? `No. ${record.id}`,
        'Velocité Atelier',
      ];
      return new FileReply('application/pdf', writePdf(lines), fileName);
    },
  },
];
