/*
 * Draws one server as a row of the list and marks the one now stored in the cache. A tap on the
 * row reaches ServerPanel, which makes the choice.
 */
import { Lang } from "../config/Lang";
import type { ServerInforVO } from "../config/pay/ServerInforVO";
import { AScrollItem } from "../core/panel/AScrollItem";
import type { Image } from "../engine/Image";
import { Ink } from "../engine/inks";
import type { Label } from "../engine/Label";
import { StoreProxy } from "../net/store/StoreProxy";
import { LoginText } from "./LoginText";

export class ServerItem extends AScrollItem<ServerInforVO> {
    declare readonly txtID: Label;
    declare readonly txtName: Label;
    declare readonly txtTime: Label;
    declare readonly imgKuang: Image;

    constructor() {
        super("SERVER_ITEM");
        this._scaleable = false;
        // ServerPanel compares the event's name with this label; changed on one side alone, a tap
        // would close the window instead of choosing.
        this.label = "changeServer";
        this.initDisplayTouch([this]);
    }

    protected override showData({ sid, name, time }: ServerInforVO): void {
        // Compared while drawing, so a row keeps its old look until its data is shown again.
        const chosen = sid === StoreProxy.instance.cache.serverid;
        this.txtID.text = Lang.load(LoginText.SERVER, null, sid);
        this.txtTime.text = Lang.load(LoginText.SERVER_OPENS, null, time);
        this.txtName.text = name;
        this.txtName.textColor = chosen ? Ink.plain : Ink.price;
        this.txtName.stroke = chosen ? 2 : 0;
        this.imgKuang.visible = chosen;
    }
}
