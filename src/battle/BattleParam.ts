import type { Location } from "../core/scene/Location";

/** What a battle starts with: its location and the record that its mode fights for. */
export interface BattleParam<Data = unknown> {
    location: Location;
    data: Data;
}
