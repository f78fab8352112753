import { ConstData } from "../core/ConstData";
import { LayoutEUI } from "../core/panel/LayoutEUI";
import type { Box } from "../engine/Box";
import type { Button } from "../engine/Button";
import type { Image } from "../engine/Image";
import { place } from "../engine/Place";
import type { TextInput } from "../engine/TextInput";
import { ChannelProxy } from "../platform/ChannelProxy";
import { storedLogin } from "./storedLogin";

export class AccountUI extends LayoutEUI {
    declare readonly groupMenu: Box;
    declare readonly group: Box;
    declare readonly btnClose: Image;
    declare readonly btnTap: Box;
    declare readonly btnAccount: Box;
    declare readonly btnOK: Button;
    declare readonly btnReg: Button;
    declare readonly txtName: TextInput;
    declare readonly txtPwd: TextInput;

    /** The user name filled in from storage. */
    private remembered = "";

    constructor() {
        super("ACCOUNT_UI");
        this.initBtnTouch([this.btnOK, this.btnReg]);
        this.initDisplayTouch([this.btnClose, this.btnTap, this.btnAccount]);
        this.initForm([this.txtName, this.txtPwd], this.btnOK);
        // Logins of other platforms only exist in the native app.
        if (ConstData.isWeb) {
            this.btnTap.visible = false;
            place(this.btnAccount, { centerX: 0, centerY: -14 });
        }
    }

    /** The player's input, to be carried over to the registration; not what was filled in from storage. */
    get typed(): [name: string, password: string] {
        const { text: name } = this.txtName;
        return name === this.remembered ? ["", ""] : [name, this.txtPwd.text];
    }

    initilize(): void {
        this.groupMenu.visible = true;
        this.group.visible = false;
        this.txtName.text = this.txtPwd.text = "";
    }

    /** Shows the form, filled in with the last login of the same channel. */
    async showAccount(): Promise<void> {
        this.groupMenu.visible = false;
        this.group.visible = true;
        this.txtName.text = this.txtPwd.text = "";
        const record = await storedLogin();
        if (Number(record?.channel) !== ChannelProxy.instance.curInfo.id || this.txtName.text || this.txtPwd.text) return;
        this.txtName.text = this.remembered = record!.username;
        this.txtPwd.text = record!.password;
    }
}
