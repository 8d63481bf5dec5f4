/** @jsxImportSource @uikit */
import { Card, font, ink, Popup, PrimaryButton } from '@theme';
import { component } from '@uikit';

/** Vouchers pay in place of money. */
export const CashVoucher = component(
  <Popup title="代金券" width={860}>
    <image src="ui://Icons/icon_voucher" width={220} height={220} />
    <Card name="voucher" width={420} height={84}>
      <text at={[28, 0, 180, 82]} text="拥有" size={font.body} color={ink.soft} />
      <text name="Nums" at={[208, 0, 184, 82]} text="0" size={font.heading} align="right" color={ink.dark} />
    </Card>
    <text
      name="lbContent"
      width={740}
      height={110}
      text="本次购买将使用 {nums=0} 张代金券"
      size={font.heading}
      align="center"
      color={ink.dark}
    />
    <PrimaryButton name="btnConfirm" text="使用代金券" width={440} />
  </Popup>,
);
