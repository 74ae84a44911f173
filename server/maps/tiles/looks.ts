/*
 * Fixes the colours for two ways of drawing the map, one value of type `Look` for each. Drawing
 * code picks one through `looks` and reads colours by role, so it needs no colour of its own for
 * these roles. Because both objects have the same type, a role added to it must be filled in twice
 * before the program compiles, unless it is optional.
 */
import type { Kind } from '../ground/districts';
import type { Ground } from '../ground/nature';
import type { Rank } from '../ground/roads';

/** The colours of a way to show the city: drawn like a street map, or as seen from above. */
export type Look = {
  sea: string;
  /**
   * Two steps between `sea` and `beach`: in both looks the second is the lighter one.
   */
  shoals: [string, string];
  beach: string;
  desert: string;
  /**
   * Partial, so a kind of district may have no colour here; whoever reads it must be ready for
   * undefined.
   */
  districts: Partial<Record<Kind, string>>;
  built: string;
  grounds: Record<Ground, string>;
  roads: Record<Rank, [fill: string, edge: string]>;
  plot: string;
  houses: [string, string, string];
  houseEdge: string;
  /**
   * Optional because `street` has none; code that draws shade has to check for it first.
   */
  shade?: string;
  tree: string;
  text: string;
  quietText: string;
  waterText: string;
  gardenText: string;
  halo: string;
};

/**
 * Dark text on a white halo. The sea and the water on the ground share one colour here, as do
 * beach and sand; change such a pair together.
 */
const street: Look = {
  sea: '#b5d9e3',
  shoals: ['#c3e1e8', '#d3eaec'],
  beach: '#f3e5c3',
  desert: '#f5eddc',
  built: '#f2eee7',
  districts: { centre: '#eee6dd', old: '#f0e4d6', works: '#e9e8e9', campus: '#efe8da', airport: '#e6e7ea', themed: '#f5eddc' },
  grounds: { water: '#b5d9e3', garden: '#d0e5c2', sand: '#f3e5c3', path: '#f6f1e4', runway: '#cfd2d8', paving: '#e3e0db' },
  roads: {
    motorway: ['#f8d59a', '#dfae66'],
    main: ['#fdeecb', '#dcc59b'],
    collector: ['#ffffff', '#d9d0c3'],
    street: ['#ffffff', '#dfd8cc'],
  },
  plot: '#ddd5c8',
  houses: ['#e2d9cc', '#dfd5c6', '#e5ddd2'],
  houseEdge: '#cfc4b4',
  tree: '#b5d3a5',
  text: '#43382f',
  quietText: '#5f5348',
  waterText: '#2f6676',
  gardenText: '#36622f',
  halo: '#ffffff',
};

/**
 * Light text on a dark halo, the reverse of `street`, since the ground is darker here.
 */
const above: Look = {
  sea: '#1d4657',
  shoals: ['#2a5f6c', '#4b8a8a'],
  beach: '#e3d2ad',
  desert: '#cdb38b',
  built: '#bfab8e',
  districts: { centre: '#ada193', old: '#b9a284', works: '#b0a89c', campus: '#b5ab85', airport: '#b9ac94', themed: '#c6ab82' },
  grounds: { water: '#2b5f69', garden: '#7c8f5c', sand: '#e3d2ad', path: '#cfbf9c', runway: '#6d6d70', paving: '#a5a09a' },
  roads: {
    motorway: ['#77746f', '#a79c89'],
    main: ['#817d77', '#a99e8b'],
    collector: ['#8d8880', '#ab9f8a'],
    street: ['#98918a', '#ab9f8a'],
  },
  plot: '#a99678',
  houses: ['#ece5d9', '#d9cbb5', '#cfc9c1'],
  houseEdge: '#a3947c',
  shade: '#4d4030',
  tree: '#56703f',
  text: '#ffffff',
  quietText: '#ffffff',
  waterText: '#d9f1f5',
  gardenText: '#eef8df',
  halo: '#2c2a26',
};

export const looks = { street, above };
