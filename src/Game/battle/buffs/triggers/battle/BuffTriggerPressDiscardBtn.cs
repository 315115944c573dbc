/// <summary>Waits until somebody throws the whole hand away.</summary>
public class BuffTriggerPressDiscardBtn(BuffTriggerPressDiscardBtnCA ca) : BuffTriggerBase(ca, Enum_Event.PressDiscardCardBtn);
