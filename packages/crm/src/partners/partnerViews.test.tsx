import { screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { CrmModule } from '../crmModule';
import { DropdownContactView } from './DropdownContactView';
import { PartnerDropdownCards } from './PartnerDropdownCards';

test('shows the contacts of this client only, and none before they are there', async () => {
  const client = { id: 7, contactPartnerSet: [{ id: 71 }] };
  await renderInApp(<PartnerDropdownCards partner={client} />, {
    modules: [CrmModule],
    state: { contact: { listContactById: [{ id: 81, simpleFullName: 'Of another client' }] } },
    server: {
      'POST Partner/search': () => ({
        status: 0,
        data: [{ id: 71, simpleFullName: 'Claire Aubert' }],
      }),
    },
  });
  await userEvent.press(await screen.findByText('Employees'));
  expect(screen.queryByText('Of another client')).toBeNull();
  expect(await screen.findByText('Claire Aubert')).toBeTruthy();
});

test('shows the ways to reach somebody that there are, or that there is none', async () => {
  await renderInApp(
    <>
      <DropdownContactView fixedPhone="  " webSite="" />
      <DropdownContactView fixedPhone="  " mobilePhone="06" />
      <DropdownContactView networkData={{ company: 'Loire' }} />
    </>,
    { modules: [CrmModule] },
  );
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual([
    'No contact information',
    'Mobile phone',
    '06',
    'Social networks',
  ]);
});
