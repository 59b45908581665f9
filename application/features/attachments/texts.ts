import { registerTexts } from '@/core/translations';

const texts = {
  REIMBURSEMENT: {
    COMPLEMENTARY_DOCUMENTS: {
      ADD_FILES: 'Adicionar arquivo',
    },
    ADD_FILES: 'Adicionar arquivo',
    TYPE_OF_ACCEPTED_FILE: 'Tipos de arquivo aceitos: DOC, DOCX, XLS, XLSX, PDF, JPEG, JPG e PNG, com no máximo 10 MB.',
    DOCUMENTS: 'Documentos',
    TAKE_PICTURE: 'Tirar uma foto',
    SEND_PHOTO: 'Enviar foto',
    CANT_LOAD_FILE: 'Não conseguimos enviar o arquivo',
    FILE_UPLOAD: {
      ACCEPTED_FILES: 'Tipos de arquivo aceitos: DOC, DOCX, XLS, XLSX, PDF, JPEG, JPG, PNG com no máximo 10MB',
      WRONG_KIND: 'Tipo de arquivo não suportado.',
      EMPTY: 'O arquivo está vazio. Escolha outro.',
      NOT_READ: 'Não conseguimos abrir o arquivo. Tente novamente.',
      REMOVE: 'Excluir {{name}}',
      REMOVED: 'Arquivo {{name}} excluído',
      CAMERA_BLOCKED: 'Para tirar uma foto, permita o uso da câmera nas configurações do celular.',
      LOADING_FILE: 'Enviando arquivo...',
      LOADING_FILE_DESCRIPTION: 'Isso pode levar alguns instantes.',
      DUPLICATED_FILE_MODAL: {
        HEADER: 'Aviso',
        TITLE: 'Arquivo substituído',
        DESCRIPTION: 'Já havia um arquivo com o mesmo nome. Ficou valendo o que você acabou de enviar.',
      },
      FILE_PROGRESS_MODAL: {
        HEADER: 'Aviso',
        TITLE: 'Aguarde o envio do arquivo',
        DESCRIPTION: 'Um arquivo ainda está sendo enviado. Continue quando o envio terminar.',
      },
    },
    UPLOAD_TERMS_TITLE: 'Termos do envio de documentos',
    UPLOAD_TERMS:
      'Ao enviar arquivos, você confirma que eles são verdadeiros e que pode compartilhá-los conosco. Usamos os documentos para analisar sua solicitação, com os cuidados da Lei Geral de Proteção de Dados (LGPD).',
    READ_AND_AGREE: 'Li e concordo',
    DELETE_ATTACHMENT_MODAL: {
      MODAL_TITLE: 'Excluir anexo',
      TITLE: 'Deseja excluir este anexo?',
      DESCRIPTION: 'Se precisar, você pode enviar o arquivo de novo.',
    },
  },
  AUTHORIZATION_AND_SOLICITATIONS: {
    FILE_UPLOAD_CARD: {
      ADD_ATTACHMENTS: 'Adicionar anexo',
      ACCEPTED_FILE_TYPES: 'Envie um PDF ou uma foto de até 10 MB.',
    },
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    attachments: typeof texts;
  }
}
