import { act, screen, userEvent } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { SaleModule } from '../saleModule';
import { VariantPopup } from './VariantPopup';

const [red, blue, large] = ['Red', 'Blue', 'Large'].map((name, index) => ({ id: index + 1, name }));

/** Its second and fourth places are taken; the attributes come without codes. */
const configuration = {
  id: 9,
  productVariantAttr2: { id: 1, name: 'Colour' },
  productVariantValue2Set: [red, blue],
  productVariantAttr4: { id: 2, name: 'Size' },
  productVariantValue4Set: [large],
};

const open = async (props: object = {}, server = {}) => {
  const handleConfirm = jest.fn();
  const handleClose = jest.fn();
  const view = await renderInApp(
    <VariantPopup
      visible
      parentProduct={{ id: 20, productVariantConfig: { id: 9 } }}
      handleConfirm={handleConfirm}
      handleClose={handleClose}
      {...props}
    />,
    {
      modules: [SaleModule],
      server: { 'POST ProductVariantConfig/9/fetch': () => found(configuration), ...server },
    },
  );
  const getCriteria = () => {
    const search = view.requests.find(({ url }) => url.endsWith('Product/search'));
    const criteria: { fieldName?: string; value?: unknown }[] =
      search?.body.data.criteria[0].criteria ?? [];
    return criteria
      .filter(({ fieldName, value }) => fieldName && value !== undefined)
      .map(({ fieldName, value }) => [fieldName, value]);
  };
  return { handleConfirm, handleClose, getCriteria };
};
const choose = async (name: string) =>
  userEvent.press(await screen.findByRole('radio', { name: new RegExp(name) }));

test('the choice counts in its own place, and among the variants of this product', async () => {
  const { handleConfirm, handleClose, getCriteria } = await open(
    {},
    { 'POST Product/search': () => found({ id: 31 }) },
  );
  await choose('Blue');
  await choose('Large');
  await userEvent.press(screen.getByText('Ok'));
  expect(getCriteria()).toEqual([
    ['parentProduct.id', 20],
    ['productVariant.productVariantValue2.id', blue.id],
    ['productVariant.productVariantValue4.id', large.id],
  ]);
  expect(handleConfirm).toHaveBeenCalledWith(31);
  expect(handleClose).toHaveBeenCalled();
});

test('values of before that cannot be read are asked for again', async () => {
  const productVariant = { productVariantValue2: blue, productVariantValue4: large };
  const answers = [() => Promise.reject({ status: 500 }), () => found({ id: 30, productVariant })];
  const { handleConfirm } = await open(
    { variantProduct: { id: 30 } },
    {
      'POST Product/30/fetch': () => answers.shift()?.(),
      'POST Product/search': () => found({ id: 31 }),
    },
  );
  await userEvent.press(await screen.findByText('Try again'));
  await choose('Red');
  await userEvent.press(screen.getByText('Ok'));
  expect(handleConfirm).toHaveBeenCalledWith(31);
});

test('values of before that arrive late leave what was chosen, and no match is told', async () => {
  let answer = () => {};
  const before = new Promise((resolve) => {
    answer = () => {
      const productVariant = { productVariantValue2: blue, productVariantValue4: large };
      resolve(found({ id: 30, productVariant }));
    };
  });
  const { handleClose, getCriteria } = await open(
    {
      parentProduct: { id: 30, parentProduct: { id: 20 }, productVariantConfig: { id: 9 } },
      variantProduct: { id: 30 },
    },
    { 'POST Product/30/fetch': () => before },
  );
  await choose('Red');
  await userEvent.press(screen.getByText('Ok'));
  expect(getCriteria()).toEqual([]);
  await act(async () => answer());
  await userEvent.press(screen.getByText('Ok'));
  expect(getCriteria()).toEqual([
    ['parentProduct.id', 20],
    ['productVariant.productVariantValue2.id', red.id],
    ['productVariant.productVariantValue4.id', large.id],
  ]);
  expect(await screen.findByText('This product is not available')).toBeTruthy();
  expect(handleClose).not.toHaveBeenCalled();
});
