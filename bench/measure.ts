// Runs the measures of `bench/measures`, one file for each subject.
import { readdirSync } from 'node:fs';
import path from 'node:path';

const folder = path.join(__dirname, 'measures');
const wanted = process.argv[2] ?? '';

async function measureAll() {
  for (const name of readdirSync(folder).filter((file) => file.includes(wanted))) {
    const { measure } = (await import(path.join(folder, name))) as { measure: () => Promise<Record<string, string>> };
    console.log(`\n${path.parse(name).name}`);
    const figures = await measure().catch((error: Error) => ({ 'not measured': error.message.split('\n')[0] ?? '' }));
    for (const [what, figure] of Object.entries(figures)) console.log(`  ${what.padEnd(44)} ${figure}`);
  }
}

measureAll();
