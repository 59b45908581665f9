test.each(['analytics', 'crashReports', 'httpMetrics'])(
  'a build without Firebase starts and stays silent: %s',
  async (name) => {
    const service = jest.requireActual(`./${name}`);
    await service.logEvent?.('login');
    service.recordError?.(new Error('broken'));
    service.logLine?.('line');
    await service.setUserAttributes?.({ cdPessoa: '1' });
    expect(service.startHttpMetric?.('/v1/login', 'GET')).toBeUndefined();
  },
);
