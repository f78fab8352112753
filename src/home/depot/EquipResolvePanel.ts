/*
 * Dismantles many pieces of equipment in one go. A touch in the view arrives at onPanel, which
 * closes the window or, if a level band is ticked, gathers the pieces of those bands and keeps the
 * ones that match a ticked option of the current filter. The pieces found go to resolveEquips,
 * after which the depot page is redrawn and the window closes. If none is found, a message pops up
 * and the window stays open with its ticks.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { EquipProxy } from "../../model/equip/EquipProxy";
import type { EquipVO } from "../../model/equip/EquipVO";
import { resolveEquips } from "../../model/good/useGood";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { DepotPanel } from "./DepotPanel";
import { DepotText } from "./DepotText";
import { EquipResolveUI } from "./EquipResolveUI";

/** Ranges of the required level, both ends included. */
const BANDS = [
    [1, 30],
    [31, 50],
    [51, 70],
    [71, 90],
    [91, 110],
    [111, 130],
    [131, 150],
    [151, 170],
];

/** For each kind of filter the index of the option that a piece matches; negative for none. */
const OPTION_OF: ((piece: EquipVO) => number)[] = [
    ({ equipInfo }) => equipInfo.star,
    ({ equipInfo }) => equipInfo.star - 6,
    ({ quality }) => quality - 1,
    ({ equipInfo }) => equipInfo.body,
    ({ equipInfo }) => equipInfo.limitAtt,
];

/** Turns many pieces of equipment into material at once. */
export class EquipResolvePanel extends WindowPanel<EquipResolveUI> {
    protected override readonly view = EquipResolveUI;

    constructor(private readonly depot: DepotPanel) {
        super(true, 1, "UI_SCREEN_BG5_jpg");
    }

    override onPanel({ nameType }: PanelEvent<EquipResolveUI>): void {
        // Any name but btnClose counts as the wish to dismantle; without a ticked level band it
        // does nothing.
        if (nameType === "btnClose") this.close();
        else if (this._ui.hasChoose) this.resolveChosen(this._ui);
    }

    private resolveChosen({ chooseList, curItem }: EquipResolveUI): void {
        // The filter's type is the index into OPTION_OF, so both must keep the same order. With
        // type 1 a piece of 7 stars gives option 1, while one of 5 stars gives -1, which no option
        // has, and drops out.
        const optionOf = OPTION_OF[curItem.type];
        const pieces = candidates(chooseList).filter(piece => curItem.chooseList.includes(optionOf(piece)));
        if (pieces.length) this.resolve(pieces);
        else EffectManager.addPopLang(DepotText.NO_SUCH_EQUIP);
    }

    private resolve(pieces: readonly EquipVO[]): void {
        resolveEquips(pieces);
        // The pieces have to be gone before the depot is redrawn, or it would still list them.
        this.depot.UI.updateTab();
        this.depot.UI.updateEquip();
        this.close();
    }
}

/** The pieces that may be dismantled: neither locked nor refined. */
function candidates(bands: readonly number[]): EquipVO[] {
    const free = EquipProxy.instance.list.filter(({ lock, refineArr }) => !lock && !refineArr.length);
    return bands.flatMap(band => {
        // The bands don't overlap, so no piece is returned twice. Level 50 falls in band 1 (31 to
        // 50), level 51 in band 2; a level above 170 is in none.
        const [from, to] = BANDS[band];
        return free.filter(({ equipInfo }) => equipInfo.limitLevel >= from && equipInfo.limitLevel <= to);
    });
}
