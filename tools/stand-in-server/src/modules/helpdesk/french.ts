/*
 * Gives the French for English texts of the helpdesk, with the English text itself as the key. The
 * first entries are names of statuses, types and priorities, the later ones subjects of the seeded
 * tickets.
 */
import type { Translations } from '../../database/recordReply.ts';

/**
 * A key has to match its text character for character, down to the curly apostrophe in 'doesn’t'.
 * Whoever rewords a subject among the seeded tickets has to change the key here too, or the entry
 * no longer belongs to any ticket.
 */
export const french: Translations = {
  New: 'Nouveau',
  Resolved: 'Résolu',
  Closed: 'Fermé',
  Breakdown: 'Panne',
  Warranty: 'Garantie',
  'Spare parts': 'Pièces de rechange',
  Low: 'Basse',
  Normal: 'Normale',
  High: 'Haute',
  Urgent: 'Urgente',

  'Brakes of three city bikes fade in the rain':
    'Les freins de trois vélos de ville faiblissent sous la pluie',
  'Cargo bike doesn’t shift under load': 'Le vélo cargo ne change pas de vitesse en charge',
  'Which tyres fit the Randonneur in winter?': 'Quels pneus d’hiver pour le Randonneur ?',
  'Paint comes off at the head tube': 'La peinture s’écaille au tube de direction',
  'Six sets of brake pads for the weekend': 'Six jeux de plaquettes de frein pour le week-end',
  'Dynamo light flickers': 'Le feu à dynamo clignote',
  'Docking station 3 doesn’t release bikes': 'La station 3 ne libère pas les vélos',
  'Rear wheel out of true after 200 km': 'Roue arrière voilée après 200 km',
  'Order of spokes is incomplete': 'Commande de rayons incomplète',
  'Can the saddle be exchanged?': 'La selle peut-elle être échangée ?',
  'Electric assist stops after ten minutes':
    'L’assistance électrique s’arrête au bout de dix minutes',
  'Chain drops off the small ring': 'La chaîne saute du petit plateau',
  'Bell missing on a children’s bike': 'Sonnette manquante sur un vélo enfant',
  'Gears of the new touring bike slip': 'Les vitesses du nouveau vélo de randonnée sautent',
  'Crack in a fork?': 'Fissure dans une fourche ?',
};
