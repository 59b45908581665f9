import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { done, unexpected, useRequests } from '@/core/query';
import { RegisterEvent } from '@/core/reporting';
import { person } from '@/core/session';
import { t } from '@/core/translations';
import { HttpStatusCode } from '@/core/vocabulary';
import { CrvDivider, CustomCard, IconButton, Spinner, Text, useTheme } from '@/design-system';
import { goTo } from '@/navigation/moves';
import { holdPress } from '@/navigation/place';
import { Navigators, SolicitationAuthorizationScreens } from '@/navigation/names';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';
import { AuthorizationAndSolicitationsService } from '../service/AuthorizationAndSolicitationsService';
import { fileContent, type AuthorizationRequestDetailsRecord } from '../service/records';
import { AddFile } from './AddFile';
import type { AttachedFile } from './PreviewFile';

/** The files that came with a request. */
export function AttachedFiles(request: AuthorizationRequestDetailsRecord) {
  const { nuControle, listaArquivos } = request;
  const isOpen = request.dsSituacao === 'PENDENTE';
  return (
    <CustomCard restrictAllAreaClick style={styles.card}>
      <Text role="heading" size={16} weight={600} color="GRAY_DARK">
        {t('AUTHORIZATION_AND_SOLICITATIONS.ATTACHMENTS')}
      </Text>
      {listaArquivos.map((file, place) => (
        <Fragment key={file.nuArquivo}>
          <FileRow request={nuControle} {...file} />
          {(isOpen || place < listaArquivos.length - 1) && <CrvDivider />}
        </Fragment>
      ))}
      {isOpen && <AddFile {...request} />}
    </CustomCard>
  );
}

type FileRowProps = AuthorizationRequestDetailsRecord['listaArquivos'][number] & { request: string | number };

/** A file that can be opened. */
export function FileRow({ request, nmArquivo, nuArquivo, dtUpload }: FileRowProps) {
  const { colors } = useTheme();
  const { ask, isLoading } = useRequests(holdPress);
  const open = async () => {
    const isSamePerson = person.hold();
    void RegisterEvent(events.OPEN_ATTACHMENT);
    const wanted = { nmArquivo, nuControle: String(request), nuArquivo: String(nuArquivo), dtUpload };
    const file = await ask(() => new AuthorizationAndSolicitationsService().recoveryFile(wanted), {
      [HttpStatusCode.ok]: ({ body }) => {
        try {
          const { arquivoBase64: base64, extensaoArquivo } = fileContent.read(body, 'file');
          return done<AttachedFile>({ name: nmArquivo, base64, isPdf: /^\.?pdf$/i.test(extensaoArquivo) });
        } catch {
          return unexpected();
        }
      },
      other: () => unexpected(),
    });
    if (!file || !isSamePerson()) return;
    const { FILE_PREVIEW } = SolicitationAuthorizationScreens;
    goTo(Navigators.SOLICITATION_AUTHORIZATION_NAVIGATOR, FILE_PREVIEW, undefined, file);
  };
  return (
    <View style={styles.row}>
      <Text color="GRAY_DARK" style={styles.name}>
        {nmArquivo}
      </Text>
      {isLoading && <Spinner size={24} />}
      <IconButton
        icon="external-link-default"
        label={`${t('COMMON.SEE')} ${nmArquivo}`}
        color={colors.PRIMARY}
        onPress={() => void open()}
        // Out of sight for a moment, but there: the screen reader comes back to it.
        style={isLoading ? styles.away : { backgroundColor: colors.PRIMARY_SHADE }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  name: { flex: 1, minWidth: 0 },
  away: { display: 'none' },
});
