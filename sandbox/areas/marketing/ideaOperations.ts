/*
 * Lists, shows, edits and deletes the ideas in a firm's campaigns. Reading goes through
 * `unitsFor`, which ties an idea to its unit and plan and leaves out those of other companies.
 * Editing and deleting go through `ownBy` instead.
 */
import { type Operations, Refusal } from '../../backend/operation';
import { campaigns, change, ownBy, remove } from './campaigns';
import { placed } from './keywordOperations';
import { figurePage, unitsFor } from './lists';

export const ideaOperations: Operations = {
  ideaList: ({ params, user, firm }) => {
    const units = unitsFor(params, user, firm);
    const rows = campaigns(firm).ideas.flatMap((idea) => {
      const place = units.get(idea.unitId);
      // Compared as text, so that a stored 55 also matches an asked '55'.
      const isAsked = !params.status || String(idea.status) === String(params.status);
      return place && isAsked ? [{ ...idea, ...placed(place) }] : [];
    });
    return figurePage(rows, params, { text: { fuzzy: ['title', 'description1', 'description2'] } });
  },
  ideaDetail: ({ params, user, firm }) => {
    const idea = campaigns(firm).ideas.find(({ id }) => id === params.id);
    // An idea of another company finds no place here and is refused just like an unknown id.
    const place = idea && unitsFor({ unitId: idea.unitId }, user, firm).get(idea.unitId);
    if (!place) throw new Refusal(40040, '创意不存在或已删除');
    return { ...idea, ...placed(place) };
  },
  editIdea: ({ params: { id, title, description1, description2, showPhone }, user, firm }) =>
    change(ownBy(campaigns(firm).ideas, 'id', [id], user), { title, description1, description2, showPhone }),
  deleteIdea: ({ params, user, firm }) =>
    remove(campaigns(firm), { ideas: ownBy(campaigns(firm).ideas, 'id', params.ids, user) }),
};
