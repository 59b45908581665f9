import { useState } from 'react';
import { ScrollView } from 'react-native';

import { useTheme } from '../theme';
import {
  Accordion,
  AccordionBasic,
  Alert,
  BulletsPagination,
  CardListItem,
  CopyPaste,
  CustomChip,
  HeaderCard,
  IconBox,
  InfoCard,
  ListEmptyState,
  ListOptions,
  PlanChip,
  Section,
  SelectUnitCard,
  Shortcut,
  StepperProgressBar,
  TextBox,
  ThemedCard,
  Timeline,
} from '.';
import { Row } from '../overlay/Row';
import { Text } from '../foundation/Text';

const nothing = () => undefined;
const wait = () => new Promise((done) => setTimeout(done, 1500));

export default function DisplayGallery() {
  const { colors } = useTheme();
  const [on, setOn] = useState(true);
  const [open, setOpen] = useState(true);
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 12, backgroundColor: colors.GRAY_10 }}>
      <StepperProgressBar activeStep={2} totalSteps={3} pdTop={8} pdBottom={8} />
      <Alert text="Seu pedido foi recebido." type="success" />
      <Alert
        text="Não conseguimos carregar seus exames."
        type="errored"
        textLink={{ text: 'Falar com atendimento', onPress: nothing }}
        button={{ label: 'Tentar novamente', icon: 'reload', onPress: nothing }}
      />
      <Alert text="Seu plano tem carências até 20/05/2027." iconRight />
      <Alert text="Confirme seus dados antes de enviar." type="warning" bold />
      <HeaderCard title="Unidade de atendimento" showChangeButton changeButtonPress={nothing} />
      <InfoCard icon="calendar-add-filled" text="Terça-feira, 12/05/2026" secondText="às 14:30" />
      <CardListItem text="Cardiologia" onPress={nothing} icon="medical-services-filled" />
      <CardListItem
        text="Hemograma completo"
        showLearnMore
        onPress={nothing}
        onPressLearnMore={nothing}
        small={false}
      />
      <CardListItem text="Carregando" loading />
      <CardListItem text="Clínica" rightText="2,4 km" />
      <ListOptions
        options={[
          {
            title: 'Celular',
            icon: 'phone-filled',
            notificationType: 'success',
            description: '(85) 9****-1234',
            onPress: nothing,
          },
          {
            title: 'E-mail',
            icon: 'mail-filled',
            notificationType: 'error',
            notificationErrorMessage: 'Confirme seu e-mail',
            onPress: nothing,
          },
          {
            title: 'Biometria',
            icon: 'finger-print',
            isSwitch: true,
            switchValue: on,
            onSwitchChange: setOn,
            description: 'Entrar sem senha',
          },
        ]}
      />
      <IconBox iconName="location-on-filled" title="RUA DAS FLORES, 120" subtitle="ALDEOTA" />
      <TextBox title="Banco" content="Banco do Bairro" icon="account-balance-default" />
      <Section title="Próximos agendamentos" action={{ title: 'Ver todos', onAction: nothing }}>
        <CopyPaste content="(85) 3254 0000" message="Número copiado" showPhoneButton />
      </Section>
      <Row gap={8} style={{ flexWrap: 'wrap' }}>
        <PlanChip planType="SAUDE" />
        <PlanChip planType="ODONTO" />
        <PlanChip planType="SAUDE+ODONTO" size="small" />
        <CustomChip text="Titular" />
      </Row>
      <SelectUnitCard.Container about="Clínica Selvan Aldeota">
        <SelectUnitCard.Content>
          <SelectUnitCard.ReferralNetwork>Rede preferencial</SelectUnitCard.ReferralNetwork>
          <SelectUnitCard.UnitTitle>Clínica Boa Vista</SelectUnitCard.UnitTitle>
          <SelectUnitCard.UnitAddress onSeeMapPress={nothing}>
            Avenida Santos Dumont, 1200, Aldeota, Fortaleza/CE
          </SelectUnitCard.UnitAddress>
          <SelectUnitCard.DistanceFromMe distance="2,4 km" />
        </SelectUnitCard.Content>
        <SelectUnitCard.Footer>
          <SelectUnitCard.Actions>
            <SelectUnitCard.ActionButton mode="outlined">Ver detalhes</SelectUnitCard.ActionButton>
            <SelectUnitCard.ActionButton mode="contained">Agendar</SelectUnitCard.ActionButton>
          </SelectUnitCard.Actions>
        </SelectUnitCard.Footer>
      </SelectUnitCard.Container>
      <Accordion style={{ backgroundColor: colors.WHITE }}>
        <Accordion.HeaderWithStatus
          title="Dados do titular"
          status="completed"
          visible={open}
          toggleVisible={() => setOpen(!open)}
        />
        <Accordion.Content visible={open}>
          <Text>Conteúdo</Text>
        </Accordion.Content>
        <Accordion.HeaderWithIcon title="Saúde" icon="medical-services-filled" toggleVisible={nothing} />
        <Accordion.HeaderWithEdit title="Recibo" status="could-edit" onEdit={nothing} />
      </Accordion>
      <AccordionBasic title="Pergunta frequente" subTitle="Como pedir reembolso?" hasDivider initialOpen>
        <Text>Abra Serviços e escolha Reembolso.</Text>
      </AccordionBasic>
      <Timeline
        data={[
          { title: 'AUTORIZADO', date: '10/05/2026 09:00' },
          { title: 'EM ANÁLISE', date: '2026-05-08T14:30:00-03:00' },
          { title: 'RECEBIDO', date: '07/05/2026' },
        ]}
      />
      <ThemedCard
        themeType="orange"
        cardTitle="Consulta odontológica"
        titleChip="ODONTO"
        iconName="tooth-outline"
        secondaryTitleChip="CONFIRMADA"
      >
        <Text>Amanhã às 10:00</Text>
      </ThemedCard>
      <ThemedCard cardTitle="Lembrete" switchBtn isSwitchOn={on} toggleSwitch={setOn} outline>
        <Text>Um dia antes</Text>
      </ThemedCard>
      <Row gap={8}>
        <Shortcut
          item={{ icon: 'calendar-add-filled', title: 'Agendar consulta', onPress: wait }}
          style={{ flex: 1 }}
        />
        <Shortcut
          active
          item={{ icon: 'file-document-outline', title: 'Autorizações saúde', onPress: wait }}
          style={{ flex: 1 }}
        />
      </Row>
      <BulletsPagination activeItem={1} totalItems={4} />
      <ListEmptyState.Container>
        <ListEmptyState.Content>
          <ListEmptyState.Title>Nenhum resultado por aqui</ListEmptyState.Title>
          <ListEmptyState.Text>Quando você fizer exames, eles aparecem nesta tela.</ListEmptyState.Text>
        </ListEmptyState.Content>
        <ListEmptyState.Actions>
          <ListEmptyState.ContainedButton>Agendar exame</ListEmptyState.ContainedButton>
          <ListEmptyState.OutlinedButton>Falar com atendimento</ListEmptyState.OutlinedButton>
        </ListEmptyState.Actions>
        <ListEmptyState.Image />
      </ListEmptyState.Container>
    </ScrollView>
  );
}
