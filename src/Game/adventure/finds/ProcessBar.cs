using System.Collections;

/// <summary>A progress bar above an object, and the reward at the end.</summary>
public class ProcessBar : Component
{
    public Image? img_process;
    public Label? lbl_name;
    public Label? lbl_reward;

    public void Open() => Show(true);

    public void Close() => Show(false);

    /// <summary>Floats the reward upwards, then closes the bar and destroys the object.</summary>
    public IEnumerator ShowReward(float damage, SceneObject? target)
    {
        var label = lbl_reward!;
        (label.Text, label.Rect.AnchoredPosition) = ($"+{damage}", new(0, 70));
        for (var rise = 0; rise < 20; rise++)
        {
            label.Rect.AnchoredPosition += new Vector2(0, 5);
            yield return Wait.For(0.001f);
        }
        yield return Wait.For(0.1f);
        label.Text = "";
        Close();
        target?.Destroy();
    }

    protected override void OnFrame() => Owner.EulerAngles = new(35, -180, 0);

    private void Show(bool isShown)
    {
        if (Alive(img_process))
            img_process.FillAmount = 1;
        Owner.SetActive(isShown);
    }
}
