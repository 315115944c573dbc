/// <summary>The record of a buff that waits until a hand is thrown away.</summary>
public class BuffTriggerPressDiscardBtnCA : BuffTriggerBaseCA;
