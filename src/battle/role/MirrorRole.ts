/*
 * Marks the unit as a mirror and gives it a plain view whose hurt effect has the tint as its
 * default filter.
 */
import { FilterUtils } from "../../core/utils/FilterUtils";
import { BaseRole } from "./BaseRole";
import { BaseRoleView } from "./BaseRoleView";

/** A translucent blue copy of a unit. */
export class MirrorRole extends BaseRole {
    protected override createView(): void {
        this.bool.isMirror = true;
        this._view = new BaseRoleView();
        this._view.hurtEffect.defaultFilter = FilterUtils.newColorFilter(0, 50, 200, 0.75);
    }
}
