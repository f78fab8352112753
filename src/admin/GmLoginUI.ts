/*
 * Builds the login form from its layout; `declare` keeps the fields from being reset after the
 * base constructor has run.
 */
import { LayoutEUI } from "../core/panel/LayoutEUI";
import type { Button } from "../engine/Button";
import type { TextInput } from "../engine/TextInput";

export class GmLoginUI extends LayoutEUI {
    declare readonly txtUser: TextInput;
    declare readonly txtPwd: TextInput;
    declare readonly btnLogin: Button;

    constructor() {
        super("GM_LOGIN_UI", true);
        this.initBtnTouch([this.btnLogin]);
        this.initForm([this.txtUser, this.txtPwd], this.btnLogin);
    }
}
