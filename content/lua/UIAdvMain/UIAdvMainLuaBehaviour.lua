local Behaviour = {}

function Behaviour.deserialize() Manager("AdvManager"):RefreshMapMine(9) end

return { Behaviour, nil, {} }
