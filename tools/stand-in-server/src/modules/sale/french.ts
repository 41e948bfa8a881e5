/*
 * Holds the French wording of the module's texts, keyed by the English text itself. The keys
 * repeat labels from definitions.ts, names and notes from the sample records, and messages to the
 * user. index.ts spreads the product names of products.ts after these entries, so a product name
 * wins where both have the same key.
 */
import type { Translations } from '../../database/recordReply.ts';

/**
 * Keys are whole texts, with their tags and punctuation: 'Answer next week.' and the same words
 * without the full stop are two different keys. Whoever rewords an English text in the records or
 * definitions must change its key here as well.
 */
export const french: Translations = {
  Sales: 'Ventes',
  Colour: 'Couleur',
  Service: 'Service',
  Storable: 'Stockable',
  'Finished product': 'Produit fini',
  'Semi-finished product': 'Produit semi-fini',
  Component: 'Composant',
  'Sale price': 'Prix de vente',
  'Cost price': 'Prix de revient',
  'Purchase price': "Prix d'achat",
  Sale: 'Vente',
  Purchase: 'Achat',
  'Customer contract': 'Contrat client',
  'Supplier contract': 'Contrat fournisseur',
  'Draft quotation': 'Devis brouillon',
  'Finalized quotation': 'Devis finalisé',
  'Order confirmed': 'Commande confirmée',
  'Order completed': 'Commande terminée',
  'Sale order': 'Commande client',
  'Cargo bike': 'Vélo cargo',
  Box: 'Boîte',
  Pallet: 'Palette',

  Shops: 'Magasins',
  'City of La Rochelle': 'Ville de La Rochelle',
  'Summer prices': "Prix d'été",
  'Last winter': 'Hiver dernier',
  'Touring bikes': 'Vélos de randonnée',
  Luggage: 'Bagagerie',
  '<p>Ready to ride.</p>': '<p>Prêts à rouler.</p>',
  '<p>Delivery in <b>two parts</b>, half of it in March.</p>':
    '<p>Livraison en <b>deux fois</b>, la moitié en mars.</p>',
  '<p>Claire wants the same colours as last year.</p>':
    "<p>Claire veut les mêmes couleurs que l'an dernier.</p>",
  'Answer next week.': 'Réponse la semaine prochaine.',
  '<p>Ask the workshop before you promise a date.</p>':
    "<p>Demander à l'atelier avant de promettre une date.</p>",

  'There are no products to order.': "Il n'y a aucun produit à commander.",
  'This is the cart of somebody else.': "C'est le panier de quelqu'un d'autre.",
  'The cart has no customer.': "Le panier n'a pas de client.",
  'Product successfully added to the cart': 'Produit ajouté au panier',
  'Sale quotation successfully created': 'Devis créé',
  'Cart successfully emptied': 'Panier vidé',
  'Sale order status successfully updated': 'Statut de la commande modifié',
};
