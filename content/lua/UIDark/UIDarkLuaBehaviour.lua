local Behaviour = {}

function Behaviour.update()
  local manager = Manager("LoadingManager")
  if manager.loadingPercent >= 1 and manager.isLoading then manager:CloseLoading() end
end

return { Behaviour, nil, {} }
