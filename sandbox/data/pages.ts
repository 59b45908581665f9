// What stands behind the app's outside links: title, opening sentence, then lines of a list.
const pages: Record<string, [title: string, opening: string, ...lines: string[]]> = {
  'outro-aplicativo': [
    'Aplicativo do seu plano',
    'Sua conta é atendida por outro aplicativo do grupo.',
    'Baixe o aplicativo na loja do seu celular',
    'Entre com o mesmo CPF e a mesma senha',
  ],
  'pronto-atendimento': [
    'Pronto atendimento digital',
    'Você está na fila. Um médico vai chamar em instantes.',
    'Tempo médio de espera: 8 minutos',
    'Deixe a câmera e o microfone ligados',
    'Em emergência, ligue 192',
  ],
  teleconsulta: [
    'Portal de teleconsulta',
    'Sala de espera. A consulta começa no horário marcado.',
    'Procure um lugar silencioso e bem iluminado',
    'Tenha seus exames recentes por perto',
  ],
  'carteira-digital': [
    'Carteira digital',
    'Sua carteirinha está pronta para ser guardada no celular.',
    'Toque em adicionar para concluir',
  ],
  'indique-e-ganhe': [
    'Indique e ganhe',
    'Indique amigos e receba recompensas quando eles contratarem um plano.',
    'Compartilhe seu link',
    'Seu amigo contrata',
    'Você recebe em até 30 dias',
  ],
  'clube-de-vantagens': [
    'Clube de vantagens',
    'Descontos para quem é beneficiário.',
    'Farmácias: até 30%',
    'Academias: primeiro mês grátis',
    'Cinemas: ingresso pela metade',
  ],
  autorizacoes: ['Autorização de procedimentos', 'Acompanhe seus pedidos de autorização.', 'Nenhum pedido em análise'],
  portal: [
    'Portal do beneficiário',
    'Serviços do seu plano em um só lugar.',
    'Dados do contrato',
    'Documentos',
    'Atendimento',
  ],
  internacao: ['Internação', 'Solicite e acompanhe internações.', 'Leve documento com foto e o pedido médico'],
  'resultados-de-exames': [
    'Resultados de exames',
    'Seus resultados ficam disponíveis por 12 meses.',
    'Hemograma completo',
    'Glicemia e colesterol',
  ],
  'imagens-do-exame': ['Imagens do exame', 'As imagens do seu exame aparecem aqui.', 'Imagem 1', 'Imagem 2'],
  'link-expirado': ['Link expirado', 'Este endereço não vale mais. Peça o documento de novo no aplicativo.'],
  ouvidoria: [
    'Ouvidoria',
    'Para quando o atendimento não resolveu.',
    'Tenha em mãos o número do protocolo',
    'Respondemos em até 7 dias úteis',
  ],
  manual: [
    'Manual do beneficiário',
    'Tudo o que você precisa saber sobre o seu plano.',
    'Como marcar consultas',
    'Coberturas e prazos',
    'Reembolso',
    'Canais de atendimento',
  ],
  'canal-da-mulher': [
    'Canal da mulher',
    'Cuidado em todas as fases da vida.',
    'Pré-natal',
    'Planejamento familiar',
    'Prevenção do câncer de mama e do colo do útero',
  ],
  'coberturas-adicionais': [
    'Coberturas adicionais',
    'Benefícios incluídos no seu plano.',
    'Assistência em viagem',
    'Orientação nutricional',
  ],
  'central-de-servicos': [
    'Central de serviços',
    'Faça alterações no seu contrato.',
    'Mudança de plano',
    'Inclusão de dependentes',
    'Data de vencimento',
    'Alteração de titular',
  ],
  atendimento: ['Atendimento ao cliente', 'Escolha como prefere falar com a gente.', 'Mensagem', 'Telefone', 'E-mail'],
  'vad-ov': ['VAD-OV', 'Consulte o código do seu plano para portabilidade.', 'Informe o código à nova operadora'],
  'quitacao-de-debitos': ['Quitação de débitos', 'Declaração anual de pagamentos.', 'Ano anterior: disponível'],
  'carta-de-portabilidade': [
    'Carta de portabilidade',
    'Emita a carta para mudar de plano sem novas carências.',
    'O documento vale por 30 dias',
  ],
  documentos: [
    'Documentos e formulários',
    'Baixe e preencha.',
    'Formulário de reembolso',
    'Declaração de saúde',
    'Termo de inclusão de dependente',
  ],
  'reembolso-odonto': [
    'Reembolso odontológico',
    'Envie a nota fiscal e o relatório do dentista.',
    'Prazo de análise: 30 dias',
  ],
  'rede-propria': [
    'Rede própria',
    'Unidades perto de você.',
    'Clínica Selvan Aldeota',
    'Clínica Selvan Messejana',
    'Selvan Odonto Meireles',
    'Hospital Selvan Leste',
  ],
  'perguntas-frequentes': [
    'Perguntas frequentes',
    'As respostas que as pessoas mais procuram.',
    'Como peço reembolso?',
    'Quanto tempo dura a carência?',
    'Como incluo um dependente?',
    'Perdi minha senha. E agora?',
  ],
  'primeira-consulta-tea': [
    'Primeira consulta TEA',
    'Conte um pouco sobre a criança para prepararmos a consulta.',
    'Idade',
    'Quem acompanha',
    'Relatórios que já tem',
  ],
  'atendimento-online': ['Atendimento online', 'Você já está na fila. Em que podemos ajudar?', 'Atendimento 24 horas'],
  // Pages with a fixed address: debts, then the numbers that answer by message.
  'modelo-5': ['Negociação de débitos', 'Escolha como quer colocar os pagamentos em dia.', 'À vista', 'Parcelado'],
  '550000000000': ['Assistente virtual', 'Olá! Como posso ajudar?', '2ª via de boleto', 'Carteirinha', 'Agendamentos'],
  '550000000001': ['Atendimento por mensagem', 'Já vamos responder. Conte o que você precisa.'],
  concierge: [
    'Concierge',
    'Conte o que você precisa durante a internação.',
    'Refeição especial',
    'Acompanhante',
    'Transporte na alta',
  ],
  loja: ['Loja de saúde', 'Produtos com preço de beneficiário.', 'Entrega em todo o Brasil', 'Troca em até 30 dias'],
  vacinas: [
    'Vacinação em dia',
    'Vacina da gripe disponível nas nossas clínicas.',
    'De segunda a sábado, das 7h às 19h',
    'Leve a carteirinha e a caderneta de vacinação',
  ],
  dentistas: [
    'Sorriso em dia',
    'Uma consulta a cada seis meses evita tratamentos maiores.',
    'Limpeza sem coparticipação',
  ],
  'artigo-sono': [
    'Dormir bem também é cuidar do coração',
    'Quem dorme menos de seis horas por noite tem mais risco de pressão alta.',
    'Deite e acorde sempre na mesma hora',
    'Deixe o celular fora do quarto',
    'Evite café depois das 15h',
  ],
  'artigo-costas': [
    'Dor nas costas: quando procurar ajuda?',
    'Na maioria das vezes a dor passa em poucos dias.',
    'Procure um médico se a dor durar mais de duas semanas',
    'Vá ao pronto atendimento se houver febre ou perda de força',
  ],
  'artigo-vacinas': [
    'Vacinas do adulto em dia',
    'Vacina não é só para criança.',
    'Gripe: todo ano',
    'Tétano: a cada dez anos',
    'Hepatite B: três doses',
  ],
  'artigo-febre': [
    'Criança com febre: o que fazer em casa',
    'Febre é sinal de que o corpo está reagindo.',
    'Ofereça líquidos e roupas leves',
    'Meça a temperatura a cada quatro horas',
    'Bebês com menos de três meses precisam de atendimento',
  ],
  'video-atendimento': ['Como usar o pronto atendimento digital', 'Vídeo de 1 minuto e 40 segundos.'],
  'video-alongamento': ['Cinco minutos de alongamento', 'Vídeo de 5 minutos.'],
  'video-escovacao': ['Escovação sem pressa', 'Vídeo de 2 minutos.'],
};

/**
 * Each of the five signs becomes a numeric reference from its character code: `<` turns into
 * `&#60;`, and `A & B` into `A &#38; B`. One pass with a single pattern matters, because the `&`
 * of a new reference is never read again; separate replacements would have to take `&` first. For
 * the same reason a text must go through here just once: a second call would turn `&#60;` into
 * `&#38;#60;`, and the reader would see the code instead of the sign. The result suits text
 * between tags and quoted attribute values, but not script, style or unquoted attributes. An empty
 * text stays empty.
 */
const safe = (value: string) => value.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** The page under this name, greeting who is named in its address. Any other name gives a general page. */
export function makePage(name: string, visitor = ''): string {
  // The tuple type promises a title and an opening for each entry, so only the rest may be empty,
  // as with 'link-expirado', where `lines` becomes an empty array. Names are matched exactly,
  // capitals and hyphens included; the long numbers in the table are plain string keys too. A name
  // such as 'abc' has no entry, so the lookup gives undefined and the pair after `??` takes over,
  // again with no lines. That fallback must keep at least two strings, or the calls to `safe`
  // below would receive undefined. The requested name itself is never written into the page.
  const [title, opening, ...lines] = pages[name] ?? ['Selvan', 'Esta página faz parte do ambiente de demonstração.'];
  // The text is escaped before it is wrapped, so the tags stay markup while the words stay words;
  // 'imagens-do-exame' gives `<li>Imagem 1</li><li>Imagem 2</li>`. From here on `list` is finished
  // HTML and goes into the template as it is: passing it through `safe` again would show the tags
  // on the page. The empty separator is needed because `join` would otherwise put commas between
  // the items. With no lines the result is an empty string, which the template takes as the sign
  // to leave out the whole `ul`, along with its 16px gap above.
  const list = lines.map((line) => `<li>${safe(line)}</li>`).join('');
  // The doctype follows the backtick directly, so the document starts with it and browsers use
  // standards mode. Every inserted value passes through `safe`, except `list`, which was escaped
  // piece by piece. An empty `visitor` drops the greeting paragraph. The empty `data:` icon keeps
  // the browser from asking the server for a favicon. The header's 50px are 14 + 22 + 14, so
  // padding and line height have to change together. As `main` counts its padding in its width, a
  // 360px screen gives a box of 328px with 16px free on either side.
  return `<!doctype html>
<html lang="pt-BR">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${safe(title)}</title>
<link rel="icon" href="data:,">
<style>
body { margin: 0; background: #edf4fb; color: #212121; font: 16px/1.5 system-ui, sans-serif }
/* 50px high: where the app's own header says the same, it leaves out so much */
header { background: #1539aa; color: #fff; padding: 14px 20px }
h1 { margin: 0 auto; max-width: 600px; font-size: 18px; line-height: 22px }
main { max-width: 600px; margin: 16px auto 32px; background: #fff; border-radius: 12px; padding: 20px }
main, footer { box-sizing: border-box; width: calc(100% - 32px) }
p { margin: 0 }
ul { list-style: none; margin: 16px 0 0; padding: 0 }
li { border-top: 1px solid #cfe1f5; padding: 14px 0 }
li:last-child { padding-bottom: 0 }
footer { margin: 0 auto; max-width: 600px; padding: 0 20px; color: #4d5a6b; font-size: 14px }
</style>
</head>
<body>
<header><h1>${safe(title)}</h1></header>
<main>${visitor ? `<p><strong>Olá, ${safe(visitor)}!</strong></p>` : ''}<p>${safe(opening)}</p>${list ? `<ul>${list}</ul>` : ''}</main>
<footer>Página de demonstração da Selvan</footer>
</body>
</html>`;
}
