/** The least distance between two labels of a column. */
const GAP = 4;

type Wish = { wanted: number; height: number };

/**
 * The upper edge of each label, from the top down, with its middle as close to the wanted place as the others allow.
 * Labels that would overlap form a group, which settles where its members have the shortest way on average.
 */
export function placeLabels(labels: readonly Wish[]): number[] {
  const groups: { top: number; height: number; heights: number[] }[] = [];
  for (const { wanted, height } of labels) {
    let group = { top: wanted - height / 2, height, heights: [height] };
    for (let above = groups.at(-1); above && above.top + above.height + GAP > group.top; above = groups.at(-1)) {
      groups.pop();
      const [upper, lower] = [above.heights.length, group.heights.length];
      // What the lower labels want, told as the place of the joint group's upper edge.
      const wantedByLower = group.top - above.height - GAP;
      group = {
        top: (above.top * upper + wantedByLower * lower) / (upper + lower),
        height: above.height + GAP + group.height,
        heights: [...above.heights, ...group.heights],
      };
    }
    groups.push(group);
  }
  return groups.flatMap(({ top, heights }) => {
    let next = top;
    return heights.map((height) => {
      const place = next;
      next += height + GAP;
      return place;
    });
  });
}
