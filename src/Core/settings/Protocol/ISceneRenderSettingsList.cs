namespace QV.Core.Settings.Protocol;

/// <summary>The stored list behind <see cref="ISceneRenderSettings{TElement}"/>.</summary>
public interface ISceneRenderSettingsList<TElement> : ISceneRenderSettings<TElement>;
