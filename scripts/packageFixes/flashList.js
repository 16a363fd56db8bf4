/** @import { PackageFixes } from '../fixPackages' */

const list = 'node_modules/@shopify/flash-list/dist/recyclerview';

/** @type {PackageFixes} */
module.exports = {
  javascript: [
    // A row that reports its size after its list has lost it would end the app (flash-list #2291).
    {
      file: `${list}/RecyclerView.js`,
      wrong: `        const layout = recyclerViewManager.getLayout(index);
        const width`,
      right: `        const layout = recyclerViewManager.tryGetLayout(index);
        if (!layout)
            return;
        const width`,
    },
    // A header that grows moves the rows, not the place that was scrolled to: a list at its top would count as scrolled.
    {
      file: `${list}/RecyclerViewManager.js`,
      wrong: '        this.firstItemOffset = firstItemOffset;',
      right: `        this.engagedIndicesTracker.scrollOffset += this.firstItemOffset - firstItemOffset;
        this.firstItemOffset = firstItemOffset;`,
    },
    // Until the next layout, a list that has got shorter would draw rows of nothing.
    {
      file: `${list}/ViewHolderCollection.js`,
      wrong: '            const item = data[index];',
      right: `            if (index >= data.length)
                return null;
            const item = data[index];`,
    },
  ],
};
