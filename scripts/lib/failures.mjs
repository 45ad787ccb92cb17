// A reporter for Node's test runner that prints what failed, and how many.
export default async function* failures(source) {
  let [passed, failed] = [0, 0];
  for await (const { type, data } of source) {
    if (type === 'test:stderr' || type === 'test:stdout') continue;
    if (data?.details?.type === 'suite') continue;
    if (type === 'test:pass') passed += 1;
    if (type !== 'test:fail') continue;
    failed += 1;
    const cause = data.details.error.cause ?? data.details.error;
    yield `\n✗ ${data.name}\n${String(cause.stack ?? cause)
      .split('\n')
      .slice(0, 14)
      .join('\n')}\n`;
  }
  yield `${passed} passed, ${failed} failed\n`;
}
