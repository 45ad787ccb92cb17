// What the types of tests and of the local API are looked up in: every operation and every argument by its name.
import { Kind } from 'graphql';
import { baseName, capital } from './naming.mjs';

const isOfTheClient = ({ selectionSet }) =>
  selectionSet.selections.every(({ directives }) => directives.some(({ name }) => name.value === 'client'));

/** The operations that the API is asked, each with its result and variables. */
export function operationTypes(areas) {
  const tables = areas.map(({ location: area, document }) => ({
    area,
    lines: document.definitions
      .filter((definition) => definition.kind === Kind.OPERATION_DEFINITION && !isOfTheClient(definition))
      .map(({ name: { value: name }, operation }) => {
        const type = `${area}.${baseName(name)}${capital(operation)}`;
        return `  ${name}: { result: ${type}; variables: ${type}Variables };`;
      }),
  }));
  const asked = tables.filter(({ lines }) => lines.length);
  return [
    ...asked.map(({ area }) => `import type * as ${area} from './${area}';`),
    '\nexport interface Operations {',
    ...asked.flatMap(({ lines }) => lines),
    '}\n',
  ].join('\n');
}
