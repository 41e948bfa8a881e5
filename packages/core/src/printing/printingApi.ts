import { httpApiProvider } from '../server/HttpApiProvider';
import type { ServerReply } from '../server/RestResponse';

const WIZARD_MODEL = 'com.zolvec.utils.db.Wizard';
const WIZARD_VIEW = 'printing-template-print-config-wizard';

/** What the server offers to print of a record. */
export type PrintActionResult = {
  /** Ids of the templates to choose from. */
  templateSet?: number[];
  /** Server path of a file that is ready. */
  fileName?: string;
  error?: string;
};

type PrintedRecord = { model: string; id: number };

/** Fails when the server says nothing at all. */
function readPrintReply(reply: ServerReply): PrintActionResult {
  const [{ view, error }] = reply.data!.data;
  return {
    templateSet: view?.context?._printingTemplateIdList,
    fileName: view?.views?.[0]?.name,
    error: error?.message,
  };
}

export async function fetchActionPrint({ id, model }: PrintedRecord): Promise<PrintActionResult> {
  const reply = await httpApiProvider.post({
    url: 'ws/action',
    data: {
      action: 'action-method-print-template',
      model,
      data: { context: { id, _model: model } },
    },
  });
  return readPrintReply(reply);
}

export async function fetchFileToPrint({
  id,
  model,
  printingTemplate,
}: PrintedRecord & { printingTemplate?: object | null }): Promise<
  Pick<PrintActionResult, 'fileName' | 'error'>
> {
  const reply = await httpApiProvider.post({
    url: 'ws/action',
    data: {
      action: 'action-method-printing-template-config-wizard-print',
      model: WIZARD_MODEL,
      data: {
        context: {
          _modelId: id,
          _fromTestWizard: false,
          _modelClass: model,
          _viewType: 'form',
          _viewName: WIZARD_VIEW,
          _views: [{ name: WIZARD_VIEW, type: 'form' }],
          _model: WIZARD_MODEL,
          printingTemplate: printingTemplate ?? undefined,
        },
      },
    },
  });
  const { fileName, error } = readPrintReply(reply);
  return { fileName, error };
}
