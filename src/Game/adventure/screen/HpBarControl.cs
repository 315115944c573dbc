using System.Collections;

namespace Adv;

/// <summary>The health bar above a fighter. The player's and a boss's health appear on the screen instead.</summary>
public class HpBarControl : Component
{
    private const int Rises = 20;

    /// <summary>The rotation of objects that face the arena's camera.</summary>
    internal static Vector3 ToCamera => new(35, 135, 0);

    public HpBarType type;
    public Image? imgHp;
    public Label? textHp;
    public Label? textDamage;

    public void UpdateHpBar(float hpMax, float hpCurrent)
    {
        FindParts();
        Owner.SetActive(type == HpBarType.enemy && hpCurrent < hpMax);
        if (type == HpBarType.player)
            EndlessManager.Inst?.SetPlayerHp(hpCurrent, hpMax);
        else if (type == HpBarType.boss)
            EndlessManager.Inst?.SetBossHp(hpCurrent, hpMax);
        if (type != HpBarType.enemy)
            return;
        if (Alive(imgHp))
            imgHp.FillAmount = hpMax > 0 ? hpCurrent / hpMax : 0;
        if (Alive(textHp))
            textHp.Text = $"{hpCurrent}";
    }

    /// <summary>Floats the damage number above a fighter that was hit.</summary>
    public IEnumerator ShowDamage(float damage)
    {
        FindParts();
        if (!Alive(textDamage))
            yield break;
        textDamage.Text = $"-{damage}";
        textDamage.Rect.AnchoredPosition = new(0, 70);
        for (var rise = 0; rise < Rises && Alive(textDamage); rise++)
        {
            textDamage.Rect.AnchoredPosition += new Vector2(0, 5);
            yield return Wait.For(0.001f);
        }
        if (Alive(textDamage))
            textDamage.Text = "";
    }

    /// <summary>All bars face the camera, however their owners turn.</summary>
    public void AngleControl() => Owner.EulerAngles = ToCamera;

    protected override void OnFrame() => AngleControl();

    private void FindParts()
    {
        imgHp ??= Owner.Child(1)?.Get<Image>();
        textHp ??= Owner.Child(2)?.Get<Label>();
        textDamage ??= Owner.Child(3)?.Get<Label>();
    }
}
