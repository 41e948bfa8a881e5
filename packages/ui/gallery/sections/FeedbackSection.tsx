/*
 * Renders the gallery examples for alerts, labels, badges, pictures and other components that tell
 * the user something, all with fixed sample data. Two local flags drive the alert and the card
 * indicator. The loading indicator and the blocking message have no element in the returned tree:
 * buttons switch them through the two setters taken from `useConfig`. Each of these flows has its
 * own way to end: a callback for the alert, the card indicator and the block, a timer for the
 * loading.
 */
import {
  Alert,
  Badge,
  Button,
  CardIndicator,
  DoubleIcon,
  Icon,
  Image,
  Label,
  LabelText,
  useConfig,
  useThemeColor,
  WarningCard,
} from '@yav/ui';
import { useState } from 'react';
import { Example, Row } from '../Example';
import { translator } from '../translator';

/**
 * `as const` keeps the four literal values instead of widening to `string[]`, so the mapped `type`
 * stays a narrow union for `Label`. The values are also React keys there and have to stay unique.
 */
const types = ['error', 'danger', 'info', 'success'] as const;

export function FeedbackSection() {
  const colors = useThemeColor();
  const [isAlertVisible, setIsAlertVisible] = useState(false);
  // Starts as true, so the indication shows from the first render. Only `handleClose` changes it,
  // to false, and it is true again once the section is mounted anew.
  const [isIndicationVisible, setIsIndicationVisible] = useState(true);
  const { setActivityIndicator, setBlockInteractionConfig } = useConfig();
  const showLoading = () => {
    setActivityIndicator(true);
    // Nothing is really loaded, so a timer plays the end of the work: the indicator goes off 2,000
    // ms after the press.
    setTimeout(() => setActivityIndicator(false), 2000);
  };
  // `block` hands this over as `onPress` of its single action item, which makes "Go on" the way
  // out that this section offers. The config set here carries no action items.
  const release = () => setBlockInteractionConfig({ visible: false, message: '' });
  const block = () =>
    setBlockInteractionConfig({
      visible: true,
      message: 'The server does not answer.',
      actionItems: [{ title: 'Go on', iconName: 'check-lg', onPress: release }],
    });
  // Cancel and confirm share this callback: visibility is held in this component, so the alert
  // stays open until one of them sets the flag to false. Confirming removes nothing.
  const closeAlert = () => setIsAlertVisible(false);

  return (
    <>
      <Example name="Alert">
        <Row>
          <Button title="Open" width={160} onPress={() => setIsAlertVisible(true)} />
        </Row>
        <Alert
          visible={isAlertVisible}
          title="Remove this line?"
          translator={translator}
          cancelButtonConfig={{ onPress: closeAlert }}
          confirmButtonConfig={{ onPress: closeAlert }}
        >
          <LabelText title="Product:" value="Steel tube 40 x 40" />
        </Alert>
      </Example>
      <Example name="LoadingIndicator, BlockInteractionMessage">
        <Row>
          <Button title="Load" width={150} onPress={showLoading} />
          <Button title="Block" width={150} onPress={block} />
        </Row>
      </Example>
      <Example name="Label">
        {types.map((type) => (
          <Label key={type} type={type} message={`This is told as "${type}".`} />
        ))}
        <Label
          type="info"
          showClose
          message="A long message wraps onto as many lines as it needs and can be closed when it was read."
        />
      </Example>
      <Example name="WarningCard">
        <WarningCard errorMessage="This record can't be changed." />
      </Example>
      <Example name="Badge">
        <Row>
          <Badge title="Default" />
          <Badge title="Planned" color={colors.plannedColor} />
          <Badge title="In progress" color={colors.progressColor} />
          <Badge title="Done" color={colors.successColor} />
          <Badge title="Cancelled" color={colors.errorColor} />
          <Badge title="A title too long for it" color={colors.infoColor} />
        </Row>
      </Example>
      <Example name="LabelText">
        <LabelText title="Quantity:" value={0} />
        <LabelText iconName="geo-alt-fill" title="Location:" value="Warehouse / Stock / Shelf 12" />
      </Example>
      <Example name="Image, DoubleIcon">
        <Row>
          <Image source={undefined} imageSize={{ width: 80, height: 80 }} />
          <DoubleIcon
            size={30}
            predefinedPosition="bottom-right"
            bottomIconConfig={{ name: 'card-text' }}
            topIconConfig={{ name: 'plus-lg', color: colors.primaryColor.background }}
          />
        </Row>
      </Example>
      <Example name="CardIndicator" height={60}>
        <CardIndicator
          indication="What this is about"
          isVisible={isIndicationVisible}
          handleClose={() => setIsIndicationVisible(false)}
          space={50}
        >
          <Icon name="info-circle" size={24} style={{ marginLeft: 12 }} />
        </CardIndicator>
      </Example>
    </>
  );
}
