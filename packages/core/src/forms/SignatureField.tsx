import type { ComponentProps } from 'react';
import { SignatureInput } from '../files/SignatureInput';
import { useConfirmedLoss } from './useConfirmedLoss';

type SignatureFieldProps = Omit<ComponentProps<typeof SignatureInput>, 'confirmLoss'>;

/** The signature of a form, which isn't drawn for nothing when the phone's back button is pressed. */
export function SignatureField(props: SignatureFieldProps) {
  const { confirmLoss, question } = useConfirmedLoss(() => true);
  return (
    <>
      <SignatureInput {...props} confirmLoss={confirmLoss} />
      {question}
    </>
  );
}
