/*
 * Lists the open realms in a vertical scroller, one RealmMenuItem for each.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { AreaRealmProxy } from "../../model/realm/AreaRealmProxy";
import type { AreaRealmVO } from "../../model/realm/AreaRealmVO";
import { RealmMenuItem } from "./RealmMenuItem";

/** The realms that the lord has reached. */
export class RealmMenuUI extends LayoutEUI {
    private readonly _list = new ListScroller<AreaRealmVO>();

    constructor() {
        super("REALM_MENU_UI");
        this._list.setPosition(35, 96, 200, 400);
        this._list.setRender(RealmMenuItem, { kind: "vertical", gap: 10 });
        this.addChild(this._list);
    }

    initilize(): void {
        // The filter runs at each call, so a realm that has opened since then appears after the
        // next call and not before.
        this._list.dataList = AreaRealmProxy.instance.list.filter(area => area.isOpen);
    }
}
