// node walk.mjs android|ios BUNDLE: a member's first visit on a phone, and the next one without network.
import { startApp } from './phone.mjs';

const [os, bundle] = process.argv.slice(2);
const fail = (error) => {
  console.log(`On ${os} the app fails. ${(error.stack ?? String(error)).slice(0, 3000)}`);
  process.exit(1);
};
process.on('unhandledRejection', fail);
try {
  const first = startApp({ os, bundle, isOnline: true });
  await first.fill('Usuário', 'm1@example.com');
  await first.fill('Senha', 'Demo1!');
  await first.press('Acessar conta');
  await first.press('Li e concordo');
  await first.press('Pular');
  await first.see('Próximos agendamentos');
  await first.press('Serviços');
  await first.see('Principais serviços');
  await first.press('Benefícios');
  await first.see('Clube de vantagens');
  await first.press('Carteirinha');
  await first.see('Salvar Imagem');
  await first.see('Carteirinhas salvas com sucesso');
  first.stop();

  const next = startApp({ os, bundle, kept: first.kept, isOnline: false });
  await next.see('Você está sem internet');
  await next.see('Compartilhar');
  next.stop();
} catch (error) {
  fail(error);
}
process.exit(0);
