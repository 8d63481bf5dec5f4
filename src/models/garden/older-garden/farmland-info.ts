/*
 * Keeps the state of one land and its plots as the server reports it, and derives from the status
 * codes what can be planted, watered or harvested. Server records enter through update, which ends
 * by announcing the land id. The questions filter the plot map anew on each call, so they follow a
 * change made directly to a plot. Those about the whole land's planting, watering and harvest also
 * require it to be unlocked.
 */
import { EventType } from '@/game/common/vocabulary';
import { FarmlandPlotInfo, PlantState, type PlotEntry } from './farmland-plot-info';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.FARMLAND_PLOT_UPDATE]: [landId: number];
  }
}

export enum FarmlandState {
  LOCKED = 0,
  UNLOCKED = 1,
}

export interface LandEntry {
  id: number;
  level: number;
  status: number;
  plots: PlotEntry[];
}

/** A land of the earlier garden. */
export class FarmlandInfo {
  static readonly FarmlandState = FarmlandState;

  id = 0;
  level = 0;
  status = FarmlandState.LOCKED;
  readonly plots = new Map<number, FarmlandPlotInfo>();

  getPlotById(plotId: number) {
    return this.plots.get(plotId);
  }

  isPlantedFull() {
    // A land whose plots are not known yet has no empty one either, so it counts as full.
    return this.plotsIn(PlantState.NONE).length === 0;
  }

  canPlant() {
    return this.isUnlocked && !this.isPlantedFull();
  }

  canHarvest() {
    return this.getCanHarvestPlotIds().length > 0;
  }

  /** Something can be watered. */
  canGrowingUp() {
    return this.isUnlocked && this.plotsIn(PlantState.PLANTING).length > 0;
  }

  tryGetHarvestByPlotId(plotId: number) {
    return this.getCanHarvestPlotIds().includes(plotId) ? this.getPlotById(plotId) : undefined;
  }

  getCanHarvestPlotIds() {
    return this.isUnlocked ? this.plotsIn(PlantState.GROWING) : [];
  }

  checkCanBePlanted(plotId: number) {
    return this.getPlotById(plotId)?.status === PlantState.NONE;
  }

  checkCanBeGrowingUp(plotId: number) {
    return this.getPlotById(plotId)?.status === PlantState.PLANTING;
  }

  update({ id, level, status, plots }: LandEntry) {
    Object.assign(this, { id, level, status });
    // Merges by plot id: known plots keep their object, so references held elsewhere see the new
    // values, and plots absent from the entry stay.
    for (const entry of plots) {
      const plot = this.getPlotById(entry.id) ?? new FarmlandPlotInfo();
      plot.update(entry);
      this.plots.set(entry.id, plot);
    }
    Zorv.eventManager.emit(EventType.FARMLAND_PLOT_UPDATE, id);
  }

  private get isUnlocked() {
    return this.status === FarmlandState.UNLOCKED;
  }

  private plotsIn(state: PlantState) {
    return [...this.plots].filter(([, { status }]) => status === state).map(([id]) => id);
  }
}
