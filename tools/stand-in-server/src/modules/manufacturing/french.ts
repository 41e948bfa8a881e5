/*
 * Gives the French wording for the English texts of manufacturing, as one flat table from source
 * text to translation. The English text itself is the key, so there are no separate identifiers to
 * keep. The texts come from several places: work centers, machines, steps and their instructions
 * in processes.ts, notes in orders.ts, titles in definitions.ts and the shortcut in index.ts. The
 * table reaches the suite through the french field of the module.
 */
import type { Translations } from '../../database/recordReply.ts';

/**
 * A key has to equal its source to the letter, markup and full stop included. Rewording an
 * instruction in processes.ts, such as the one on the 0.3 mm tolerance, therefore means changing
 * its key here too. The translations keep the same tags as the source, while numbers follow French
 * habit: 0.3 becomes 0,3. One key serves every place where the same English text occurs, so a word
 * cannot have two translations here. Values with an apostrophe stand in double quotes to avoid
 * escaping.
 */
export const french: Translations = {
  Operations: 'Opérations',
  'Wheel building': 'Montage des roues',
  'Frame building': 'Construction des cadres',
  'Paint shop': 'Peinture',
  Assembly: 'Assemblage',
  'Truing stand': 'Centreur de roues',
  'Mitring machine': 'Grugeuse',
  'Brazing bench': 'Poste de brasage',
  'Spray booth': 'Cabine de peinture',
  'Lace the wheel': 'Rayonner la roue',
  'Tension and true': 'Tendre et dévoiler',
  'Cut and mitre the tubes': 'Couper et gruger les tubes',
  'Braze the frame': 'Braser le cadre',
  'Paint the frame': 'Peindre le cadre',
  'Fit fork and drivetrain': 'Monter la fourche et la transmission',
  'Fit wheels and brakes': 'Monter les roues et les freins',
  'Check and adjust': 'Contrôler et régler',
  '<p>Three crosses. Start <b>right of the valve hole</b>.</p>':
    '<p>Croisement par trois. Commencer <b>à droite du trou de valve</b>.</p>',
  '<p>Oil the threads, not the heads of the spokes.</p>':
    '<p>Huiler les filetages, pas les têtes des rayons.</p>',
  '<p>At most <b>0.3 mm</b> to either side. Tension 110 kgf.</p>':
    '<p>Au plus <b>0,3 mm</b> de chaque côté. Tension 110 kgf.</p>',
  '<p>Wear gloves. Deburr each tube on <b>both ends</b>.</p>':
    '<p>Porter des gants. Ébavurer chaque tube aux <b>deux bouts</b>.</p>',
  '<p>Let the frame cool down on the bench.</p>': "<p>Laisser le cadre refroidir sur l'établi.</p>",
  '<p>Two coats, twenty minutes apart.</p>': "<p>Deux couches, à vingt minutes d'intervalle.</p>",
  '<p>Grease the bottom bracket. Tighten to <b>40 Nm</b>.</p>':
    '<p>Graisser le boîtier de pédalier. Serrer à <b>40 Nm</b>.</p>',
  '<p>Keep grease away from the rotors.</p>': '<p>Pas de graisse sur les disques.</p>',
  '<p>Ride one lap in the yard before you sign.</p>':
    '<p>Faire un tour de cour avant de signer.</p>',
  '<p>Count the spokes that are left in the box.</p>':
    '<p>Compter les rayons qui restent dans la boîte.</p>',
  '<p>The city wants its <b>arms on the frame</b>.</p>':
    '<p>La ville veut ses <b>armes sur le cadre</b>.</p>',
  '<p>Bells on the left.</p>': '<p>Sonnettes à gauche.</p>',

  'Stand by': 'En attente',
  Finished: 'Terminé',
  Merged: 'Fusionné',
  Production: 'Production',
  Permanent: 'Permanent',
  Maintenance: 'Maintenance',
  Low: 'Basse',
  Normal: 'Normale',
  High: 'Haute',
  Urgent: 'Urgente',
  'Manufacturing order': 'Ordre de fabrication',

  'You are working on this operation already.': 'Vous travaillez déjà sur cette opération.',
  'The manufacturing order is closed.': "L'ordre de fabrication est clos.",
  'The manufacturing order is not in progress.': "L'ordre de fabrication n'est pas en cours.",
  'The kind of product is missing.': 'Le type de produit manque.',
  'Waste declaration': 'Déclaration de rebuts',
  'The waste of this order is declared already.': 'Les rebuts de cet ordre sont déjà déclarés.',
  'There is no waste to declare.': "Il n'y a pas de rebuts à déclarer.",
  'Operation order status successfully updated': "Statut de l'opération modifié",
  'Manufacturing order status successfully updated': "Statut de l'ordre de fabrication modifié",
  'Product quantity successfully updated': 'Quantité modifiée',
  'Product successfully added': 'Produit ajouté',
  'Waste product successfully added': 'Rebut ajouté',
  'Waste product successfully updated': 'Rebut modifié',
};
