import { models } from '../database/models.ts';
import { FileReply, type Route, type ServiceCall } from '../http/routes.ts';
import { writePdf } from '../pictures/writePdf.ts';

const templatesByModel: Record<string, number[]> = { [models.StockMove]: [1, 2] };

/** Apps name the printed file after what stands behind the first "=", as it stands there. */
function printPath(model: string, id: unknown, fileName: string): string {
  return `ws/files/print/${model}/${id}?name=${fileName.replaceAll(' ', '-')}`;
}

/** Deliveries offer a choice of templates, products have a single one, others have none. */
function chooseTemplate({ body }: ServiceCall) {
  const { id, _model: model } = body.data.context;
  const templates = templatesByModel[model];
  if (templates) return { view: { context: { _printingTemplateIdList: templates } } };
  if (model !== models.Product) {
    return { error: { message: 'There is no printing template for this record.' } };
  }
  return { view: { views: [{ name: printPath(model, id, 'Product-label.pdf') }] } };
}

function print({ database, body }: ServiceCall) {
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
      const lines = [
        fileName.replace('.pdf', ''),
        record.fullName ?? record.name,
        'Velocité Atelier',
      ];
      return new FileReply('application/pdf', writePdf(lines), fileName);
    },
  },
];
