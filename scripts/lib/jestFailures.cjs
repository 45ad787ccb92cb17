/** Prints what failed, and how many tests passed. */
module.exports = class JestFailures {
  onTestResult(_test, { failureMessage, testFilePath }) {
    if (failureMessage) console.log(`\n${testFilePath}\n${failureMessage.split('\n').slice(0, 60).join('\n')}`);
  }

  onRunComplete(_contexts, { numPassedTests, numFailedTests, numRuntimeErrorTestSuites }) {
    console.log(`${numPassedTests} passed, ${numFailedTests + numRuntimeErrorTestSuites} failed`);
  }
};
